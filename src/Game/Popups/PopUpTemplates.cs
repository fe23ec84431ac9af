using Movra.ControllersAndViews;
using Movra.Managers;
using Movra.Runtime;
using Movra.View.Popup;

namespace Movra.Game;

/// <summary>How the pop-ups look. The framework makes them from here when they are first needed.</summary>
public static class PopUpTemplates
{
    /// <summary>Pop-ups lie over every other canvas.</summary>
    const int Order = 1000;
    const float Width = 580, TextWidth = 440, Shade = 0.6f, ButtonWidth = 190;

    public static void Register()
    {
        const string folder = PopUpWindow.pathToPopUpPrefabs;
        Templates.Register(folder + "Pop Up Canvas", BuildCanvas);
        Templates.Register(folder + "PopUp Window With Message", BuildMessage);
        Templates.Register(folder + "PopUp Window With Input Field", BuildInput);
        Templates.Register(folder + "PopUp Loading", BuildLoading);
        Templates.Register(RewiredMovraInputManager.TemplatePath, RewiredMovraInputManager.Build<RewiredGameInputManager>);
    }

    static SceneObject BuildCanvas()
    {
        var canvas = MainCanvasManager.BuildScreen("Pop Up Canvas", Order);
        var safeArea = Ui.Node(canvas, "Safe Area");
        safeArea.Add<SafeAreaHelper>(it => (it.mainCanvasManager, it.safeAreaTransform) = (canvas.Get<MainCanvasManager>(), safeArea.Rect));
        return canvas;
    }

    static SceneObject BuildMessage()
    {
        var (popUp, window) = BuildWindow<PopUpWindowWithMessage>("Message");
        var text = Ui.Text(window, "", new TextStyle { Size = 22, Alignment = TextAlign.Centre });
        text.Colour = Colours.Text;
        text.Owner.Sized(width: TextWidth);
        popUp.MessageLabel = text;
        var buttons = BuildButtons(window);
        AddCancel(popUp, buttons);
        popUp.ConfirmButton = Ui.Button(buttons, "OK", null, () => popUp.ConfirmPlates);
        popUp.ConfirmButton.Owner.Sized(width: ButtonWidth);
        popUp.ConfirmLabel = popUp.ConfirmButton.Owner.GetInChildren<Label>(inactive: true)!;
        Link(popUp);
        return popUp.Owner;
    }

    static SceneObject BuildInput()
    {
        var (popUp, window) = BuildWindow<InputPopUpWindow_core>("Input");
        popUp.MessageLabel = Ui.Text(window, "", 22, TextAlign.Centre);
        popUp.inputField = Ui.InputField(window);
        popUp.inputField.Owner.Add<SelectableComponentUI>();
        var buttons = BuildButtons(window);
        AddCancel(popUp, buttons);
        popUp.ConfirmButton = Ui.Button(buttons, Texts.Core.OK, plates: PlateSet.Amber);
        popUp.ConfirmButton.Owner.Sized(width: ButtonWidth);
        Link(popUp);
        return popUp.Owner;
    }

    static SceneObject BuildLoading()
    {
        const float size = 72, turn = 1.2f;
        var popUp = BuildShade<LoadingPopUpWindow>("Loading");
        var flame = Ui.Sign(popUp.Owner, "Fire", Colours.Amber, size);
        flame.Rect.Place(0.5f, 0.5f, 0, 0, size, size);
        Tween.Value(0.82f, 1, turn / 2, scale => flame.Transform.LocalScale = new(2 - scale, scale, 1), flame)
            .Ease(Eases.InOutSine).Loop(backAndForth: true);
        return popUp.Owner;
    }

    static T BuildShade<T>(string name) where T : PopUpWindow, new()
    {
        var place = new SceneObject(name, flat: true);
        place.Rect.Fill();
        var popUp = place.Add<T>();
        var shade = Ui.Node(place, "Shade");
        shade.Add<Image>(image => image.Colour = Colours.Ink.Fade(Shade));
        (popUp.background, popUp.bakcgroundClickDetector) = (shade, shade.Add<UIOnClickEventDetector>());
        return popUp;
    }

    static (T PopUp, SceneObject Window) BuildWindow<T>(string name) where T : PopUpWindow, new()
    {
        var popUp = BuildShade<T>(name);
        var panel = Ui.Node(popUp.Owner, "Panel");
        var window = Ui.Window(panel, "", Width);
        popUp.mainWindowTransform = panel.Transform;
        popUp.TitleLabel = window.GetInChildren<Label>(inactive: true)!;
        popUp.TitleContainer = popUp.TitleLabel.Owner;
        return (popUp, window);
    }

    static SceneObject BuildButtons(SceneObject window)
    {
        var buttons = Ui.Row(window, "Buttons", spacing: 28, new Padding(0, 0, 10, 0));
        buttons.Get<HorizontalGroup>()!.Alignment = new(0.5f);
        return buttons;
    }

    static void AddCancel(PopUpWindow popUp, SceneObject buttons)
    {
        popUp.CancelButton = Ui.Button(buttons, Texts.Core.Cancel, plates: PlateSet.Outline);
        popUp.CancelButton.Owner.Sized(width: ButtonWidth);
    }

    /// <summary>Both buttons lie beside each other, whichever comes first.</summary>
    static void Link(PopUpWindow popUp)
    {
        var cancel = popUp.CancelButton!.Owner.Add<SelectableComponentUI>();
        var confirm = popUp.ConfirmButton!.Owner.Add<SelectableComponentUI>();
        (cancel.SelectableLeft, cancel.SelectableRight, confirm.SelectableLeft, confirm.SelectableRight) = (confirm, confirm, cancel, cancel);
        if (popUp is InputPopUpWindow_core input && input.inputField.Owner.Get<SelectableComponentUI>() is { } field)
            (field.SelectableDown, cancel.SelectableUp, confirm.SelectableUp) = (confirm, field, field);
    }
}
