using System.Numerics;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>Canvases that stand in the world: they turn, lie behind each other, and can still be pressed.</summary>
static class InWorld
{
    public static void Build(SceneObject stage)
    {
        var camera = new SceneObject("Camera").Add<Camera>();
        camera.Transform.Position = new Vector3(-0.9f, 2.2f, -7);
        camera.Transform.LookAt(new Vector3(-0.9f, 0.9f, 0));
        var cards = new SceneObject("Cards");
        var row = Ui.Row(stage, "Signs", spacing: 70, new Padding(40, 22)).OnPlate("Panel").Fitted();
        row.Rect.Place(0.5f, 0, 0, 60, 0, 0);
        for (var i = 0; i < 4; i++)
        {
            var (onCard, beside) = (AddCard(cards, i), Ui.Sign(row, "Creature", Colours.Amber, 60));
            Routines.After(0.1f, () => TransformHelper_core.AdjustScaleOfImageToMatchSpriteRenderer(beside, onCard), linkedTo: stage);
        }
        Ui.Text(stage, "Here they are as large as they look on the cards.", align: TextAlign.Centre).Rect.Fill(0, 0, 1, 0, 0, 24, 0, -54);
    }

    static Image AddCard(SceneObject cards, int index)
    {
        var card = new SceneObject($"Card {index + 1}", cards, flat: true);
        card.Rect.SetSize(new Vector2(200, 280));
        card.Transform.LocalScale = new Vector3(0.008f);
        card.Transform.LocalPosition = new Vector3(index * 1.7f - 2.4f, 1.1f, index * 0.5f);
        card.Transform.LocalEuler = new Vector3(10, index * 12 - 18, 0);
        card.Add<Canvas>(canvas => canvas.Kind = CanvasKind.World);
        Ui.Plate(card, "Panel");
        var content = Ui.Column(card, padding: new Padding(14));
        Ui.Title(content, $"Card {index + 1}", size: 30);
        var sign = Ui.Sign(content, "Creature", Colours.Amber, 90);
        Ui.Text(content, "It stands on the board and can be pressed.", 17, TextAlign.Centre);
        Ui.Button(content, "Turn", () => Tween.Value(0, 360, 1.2f, angle =>
            card.Transform.LocalEuler = new Vector3(10, index * 12 - 18 + angle, 0), card).Ease(Eases.InOutCubic), height: 40);
        return sign;
    }
}
