using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>Notes that come when the pointer rests, and at once when a gamepad asks for help.</summary>
static class Tooltips
{
    public static void Build(SceneObject stage)
    {
        TextTooltip.Build();
        var window = Ui.Window(stage, "Tooltips", 780);
        Ui.Text(window, "Rest on a button. With a gamepad, the help button keeps the notes open.", align: TextAlign.Centre);
        var row = Ui.Row(window, spacing: 40);
        var above = Explain(row, "Above", "The fire <icon=UI/Fire> decides how far you see.", TooltipTriggerBase.Pivot.Up);
        Explain(row, "Below",
            "Whoever rests by the fire heals and sharpens the blades. A long note like this one gets a wider slip of paper.", TooltipTriggerBase.Pivot.Bottom);
        Explain(row, "Beside", "It stays in the window, wherever the button stands.", TooltipTriggerBase.Pivot.Right);

        Steps.On(stage)
            .Do("rest on a button", () => above.Show())
            .Until("its note is there", () => TextTooltip.Instance!.State == TooltipBase.TooltipState.FullVisible)
            .Do("leave it", above.Dissmiss)
            .Until("the note is gone", () => TextTooltip.Instance!.State == TooltipBase.TooltipState.None);

        static TextTooltipTrigger Explain(SceneObject parent, string name, string text, TooltipTriggerBase.Pivot side)
        {
            var button = Ui.Button(parent, name).Owner.Growing();
            return TextTooltipTrigger.Build(button, text, side);
        }
    }
}
