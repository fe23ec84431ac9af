using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game.View;

public sealed partial class GameOverView
{
    const int Party = 4;
    const float PortraitWidth = 300, PortraitHeight = 400, PortraitsTop = 134, Beyond = 2000;

    /// <summary>Buttons come later, so that nobody presses them by accident.</summary>
    const float TimeBetweenPortraits = 0.25f, TimeBetweenNights = 0.12f, FadeTime = 0.5f, TimeToButtons = 1.5f;

    static readonly Vector4 Gone = Colours.FromHex(0xE0472F);

    CanvasGroup _buttons = null!;
    SceneObject _mainMenuButton = null!;
    Label _cause = null!, _account = null!, _replay = null!;

    public static GameOverView Build(SceneObject parent) => Builders.Build(() =>
    {
        var place = Ui.Node(parent, "Game over");
        return place.Add<GameOverView>(it =>
        {
            it._view = Ui.Node(place, "View");
            AddInk(it._view, 0.55f).Fill(-Beyond, -Beyond, -Beyond, -Beyond);
            AddInk(it._view, 1).Fill(0, 1, 1, 1, -Beyond, -PortraitsTop - PortraitHeight - 96, -Beyond, PortraitsTop - 6);
            it.AddWords();
            it.AddPortraits();
            it.AddButtons();
            it._view.SetActive(false);
        });
    });

    static RectTransform AddInk(SceneObject view, float alpha) =>
        Ui.Node(view, "Ink").Add<Image>(image => image.Colour = Colours.Ink.Fade(alpha)).Rect;

    void AddWords()
    {
        _details = Ui.Title(_view, "", 84);
        _details.Rect.Place(0.5f, 1, 0, -4, 1000, 92);
        _victoryElements.Add(AddLine(Texts.Game.Victory_Desc));
        _defeatElements.Add(AddLine(""));
        _cause = _defeatElements[0].Get<Label>()!;
        _account = Ui.Heading(_view, "", 21);
        _extraInfo = Ui.Text(_view, "", 18);
        _extraInfo.Colour = Colours.OffText;
        foreach (var (label, y) in (ReadOnlySpan<(Label, float)>)[(_account, -571), (_extraInfo, -596)])
        {
            label.Alignment = TextAlign.Centre;
            label.Rect.Place(0.5f, 1, 0, y, 1200, 28);
        }

        SceneObject AddLine(Text words)
        {
            var line = Ui.Text(_view, words, 23, TextAlign.Centre);
            line.Rect.Place(0.5f, 1, 0, -92, 1000, 34);
            line.Owner.SetActive(false);
            return line.Owner;
        }
    }

    void AddPortraits()
    {
        for (var i = 0; i < Party; i++)
        {
            var portrait = GameOverAdventurerView.Build(_view, $"Adventurer {i + 1}");
            portrait.Rect.Place(0.5f, 1, (i - (Party - 1) / 2f) * PortraitWidth, -PortraitsTop, PortraitWidth - 2, PortraitHeight);
            portrait.Owner.Add<CanvasGroup>();
            _portraitViews.Add(portrait);
        }
    }

    void AddButtons()
    {
        var row = Ui.Row(_view, "Buttons", spacing: 46);
        row.Rect.Place(0.5f, 0, 0, 15, 946, 60);
        _buttons = row.Add<CanvasGroup>();
        _replay = Ui.Button(row, Texts.Game.Replay, OnReplay, height: 60).Owner.Growing().GetInChildren<Label>(inactive: true)!;
        PlayAgainButton = Ui.Button(row, Texts.Game.PlayAgain, OnPlayAgain, PlateSet.Amber, height: 60);
        PlayAgainButton.Owner.Growing();
        _mainMenuButton = Ui.Button(row, Texts.Game.MainMenu, OnMainMenu, height: 60).Owner.Growing();
        Focus.AddTo(row);
    }

    /// <summary>A flame for each night: those that the party has lived through burn, one after the other.</summary>
    void AddNights(int survived, int nights)
    {
        const float width = 27, height = 33, step = 44;
        for (var i = 0; i < nights; i++)
        {
            var flame = Ui.Picture(_view, i < survived ? "UI/FlameLit" : "UI/FlameUnlit");
            flame.Rect.Place(0.5f, 1, (i - (nights - 1) / 2f) * step, -PortraitsTop - PortraitHeight - 3, width, height);
            FadeIn(flame.Owner.Add<CanvasGroup>(), (i + 1) * TimeBetweenNights);
        }
    }

    /// <summary>One portrait after the other, then the ways on.</summary>
    void Appear(bool isVictory)
    {
        _details.Colour = isVictory ? Colours.Light : Gone;
        for (var i = 0; i < _portraitViews.Count; i++)
            FadeIn(_portraitViews[i].Owner.Get<CanvasGroup>()!, i * TimeBetweenPortraits);
        _buttons.Interactable = false;
        FadeIn(_buttons, TimeToButtons).OnComplete(OfferButtons);
    }

    void OfferButtons()
    {
        _buttons.Interactable = true;
        var first = PlayAgainButton.Owner.ActiveSelf ? PlayAgainButton.Owner : _mainMenuButton;
        first.Get<SelectableComponent>()!.Enter(NavigationDirection.INVALID, animating: true);
    }

    static Tween FadeIn(CanvasGroup group, float delay)
    {
        group.Alpha = 0;
        return group.FadeTo(1, FadeTime).Delay(delay);
    }
}
