using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Game.View.CreatureCards;
using Movra.Runtime;

namespace Movra.Game.View;

public sealed partial class GameStatusPresenter
{
    /// <summary>Units from the upper edge of the window that belong to the bar.</summary>
    public const float Height = 52;

    /// <summary>The counters keep their distance from the right edge, and the location takes the rest.</summary>
    const float RoomOfCounters = 496, CounterWidth = 92, SignSize = 32;

    /// <summary>Pictures of cards are a little higher than wide.</summary>
    const float ShapeOfPicture = 640 / 600f;
    const float NoteWidth = 290, NoteGap = 8;

    SceneObject _plate = null!, _noBossLeft = null!;

    /// <summary>Of the bar, or of the warning that hangs from it.</summary>
    public float LowerEdge => Height + (_noBossLeft.ActiveInHierarchy ? _noBossLeft.Rect.Height : 0);

    internal RectTransform NextBossPlace => _nextDurodadodiView._view.Rect;

    public static GameStatusPresenter Build(SceneObject parent) => Builders.Build(() =>
    {
        var bar = Ui.Node(parent, "Status bar");
        bar.Rect.Fill(0, 1, 1, 1, 0, -Height, 0, 0);
        return bar.Add<GameStatusPresenter>(status =>
        {
            status._plate = Ui.Plate(bar, "TopBar", 8).Owner;
            status._plate.Rect.Fill(-4, -4, -4, 0);
            status._currentLocationView = status.AddLocation(bar);
            status._noBossLeft = AddSlip(bar, Texts.Game.NoBossLeft_Desc);
            status.AddCounters(bar);
            status.AddNotes(bar);
            status.AddMenu(bar);
        });
    });

    CurrentLocationView AddLocation(SceneObject bar)
    {
        var place = Ui.Node(bar, "Location");
        place.Rect.Fill(0, 0, RoomOfCounters, 0);
        AddButton(place, OnShowMapView);
        return place.Add<CurrentLocationView>(it =>
        {
            (var frame, it._image) = AddFramed(place, "Location/OldMill", 8, 66);
            GamepadButtonIcon.Build(frame, ActionType.Help, alwaysVisible: true);
            var texts = Ui.Row(place, "Night and creatures", spacing: 16);
            texts.Rect.Fill(0, 1, 1, 1, 88, -28, 0, 1);
            it._roundLabel = AddText(texts, 22, Colours.Light);
            it._revealLabel = AddText(texts, 22, Colours.PaperEdge);
            it._roundLabel.CanGrow = it._revealLabel.CanGrow = false;
            it._text = Ui.Text(place, "", 16).Shrinking(12);
            it._text.Rect.Fill(0, 0, 1, 0, 88, 5, 8, -27);
            it._roundLabelSmall = AddText(place, 17, Colours.Light);
            it._roundLabelSmall.Rect.Fill(0, 0.5f, 1, 1, 84, -2, 4, 2);
            it._revealLabelSmall = AddText(place, 17, Colours.PaperEdge);
            it._revealLabelSmall.Rect.Fill(0, 0, 1, 0.5f, 84, 4, 4, -2);
        });
    }

    void AddCounters(SceneObject bar)
    {
        var x = -RoomOfCounters + 4;
        _creatureDeckView = AddCounter<CreatureDeckView>("Deck", 0, $"<b>{Texts.Game.CardsLeft}</b>\n{Texts.Game.CardsLeft_Desc}",
            (it, view) => it._countLabel = AddSignAndCount(view, "Deck", Colours.Light));
        _hordeView = AddCounter<HordeView>("Horde", 1, Texts.Game.HordeSize_Hint,
            (it, view) => it._countLabel = AddSignAndCount(view, "Horde", Colours.Light));
        _nextDurodadodiView = AddCounter<NextDurodadodiView>("Next boss", 2, Texts.Game.NextDurodadodi_Hint, (it, view) =>
        {
            it._view = Ui.Node(view, "Boss");
            it._view.Rect.Fill(0, 0, 16, 0);
            (_, it._image) = AddFramed(it._view, "Boss/Hydra", 0, 46);
            it._gone = Ui.Sign(it._view, "Close", Colours.Danger).Owner;
            it._gone.Rect.Place(0, 1, 5, -7, 36, 36);
            it._countLabel = AddCount(view, 54);
            it.SetCreatureCard(null);
        });
        _fireIndicatorView = AddCounter<FireIndicatorView>("Fire", 3, Texts.Game.FireLevel,
            (it, view) => it._label = AddSignAndCount(view, "Fire", Colours.Amber));

        T AddCounter<T>(string name, int index, Text meaning, Action<T, SceneObject> fill) where T : BaseTopBarView, new()
        {
            var counter = Ui.Node(bar, name);
            counter.Rect.Place(1, 0, 0, 0, CounterWidth, Height);
            counter.Rect.Pivot = Vector2.Zero;
            counter.Rect.AnchoredPosition = new Vector2(x, 0);
            x += CounterWidth + 6;
            var shadow = Ui.Plate(counter, "ButtonOutline", 12);
            shadow.Rect.Fill(-6, 4, 0, 2);
            var tip = Ui.Picture(counter, "UI/NoteTip").Owner;
            tip.Rect.Place(0.5f, 0, 0, 0, 28, 14);
            tip.Rect.Pivot = new Vector2(0.5f);
            tip.Rect.AnchoredPosition = new Vector2(0, -NoteGap);
            tip.Transform.LocalEuler = new Vector3(0, 0, 180);
            var view = Ui.Node(counter, "View");
            AddButton(counter, () => Toggle(index));
            return counter.Add<T>(it =>
            {
                (it._selectionShadow, it._selectionIco, it.View) = (shadow.Owner, tip, view.Transform);
                it.IsSelected = false;
                fill(it, view);
                // An open note says more.
                var tooltip = TextTooltipTrigger.Build(counter, meaning, TooltipTriggerBase.Pivot.Bottom);
                tooltip.OnShow = () => tooltip.SetMessage(it.IsSelected ? "" : meaning.ToString());
            });
        }
    }

    void AddNotes(SceneObject bar)
    {
        _creatureDeckDetailsView = AddNote<CreatureDeckDetailsView>(_creatureDeckView, (it, note) =>
        {
            (it._deckTitleLabel, it._deckCountLabel) = AddLine(note);
            (it._summonTitleLabel, it._summonCountLabel) = AddLine(note);
            it._descriptionLabel = AddNoteText(note, 16);
        });
        HordeDetailsView = AddNote<HordeDetailsView>(_hordeView, (it, note) => (it._hordeTitleLabel, it._hordeCountLabel) = AddLine(note));
        NextDurodadodiDetailsView = AddNote<NextDurodadodiDetailsView>(_nextDurodadodiView, (it, note) =>
        {
            it._debugLabel = AddNoteText(note, 20);
            it._debugLabel.Alignment = TextAlign.Centre;
            it._card = AddCard(note);
            (it._countTitleLabel, it._countLabel) = AddLine(note);
            it._descriptionLabel = AddNoteText(note, 16);
        });
        _firewoodDetailsView = AddNote<FirewoodDetailsView>(_fireIndicatorView, (it, note) =>
        {
            it._firewoodView = FirewoodView.Build(Ui.Node(note, "Firewood").Sized(height: FirewoodView.Size.Y / 2), scale: 0.5f);
            it._descriptionLabel = AddNoteText(note, 18);
        });
        _detailsViews =
        [
            (_creatureDeckDetailsView, _creatureDeckView, ShowCreatureDeckDetails), (HordeDetailsView, _hordeView, ShowHordeDetails),
            (NextDurodadodiDetailsView, _nextDurodadodiView, ShowNextDurodadodiDetails),
            (_firewoodDetailsView, _fireIndicatorView, ShowFireDetails),
        ];
    }

    /// <summary>Hangs below its counter.</summary>
    T AddNote<T>(BaseTopBarView counter, Action<T, SceneObject> fill) where T : BaseTopBarDetailsView, new()
    {
        var note = Ui.Column(counter.Owner, "Details", spacing: 8, new Padding(20, 16)).OnPlate("Note").Fitted(Fit.Unconstrained);
        note.Rect.Place(0.5f, 0, 0, -NoteGap, NoteWidth, 0);
        note.Rect.Pivot = new Vector2(0.5f, 1);
        AddButton(note, OnDetailsViewClicked, ground: false);
        var details = note.Add<T>(it =>
        {
            it._canvasGroup = note.Add<CanvasGroup>();
            fill(it, note);
        });
        note.SetActive(false);
        // The tip opens the note's edge.
        counter._selectionIco.Transform.SetAsLastSibling();
        return details;
    }

    void AddMenu(SceneObject bar)
    {
        _pauseMenuButton = Ui.Node(bar, "Menu").Add<PauseMenuButton>();
        _pauseMenuButton.Rect.Place(1, 0.5f, -8, 2, 52, 44);
        var menu = Ui.Button(_pauseMenuButton.Owner, "", _pauseMenuButton.OnClick, PlateSet.Outline, sign: "Menu", height: 44);
        TextTooltipTrigger.Build(menu.Owner, Texts.Game.Pause, TooltipTriggerBase.Pivot.Bottom);
        GamepadButtonIcon.Build(_pauseMenuButton.Owner, ActionType.Settings, alwaysVisible: true, size: 24, height: 0);
        _verticalNavigationPadIco = AddPadSign(ActionType.RightStickVertical, 0);
        _navigationPadIco = AddPadSign(ActionType.RightStickHorizontal, 56);
        _navigationPadIco.SetActive(false);

        SceneObject AddPadSign(ActionType action, float aside)
        {
            var place = Ui.Node(bar, $"{action}");
            place.Rect.Place(1, 0.5f, -RoomOfCounters - 6 - aside, 1, 30, 30);
            GamepadButtonIcon.Build(place, action, alwaysVisible: true);
            return place;
        }
    }

    static void AddButton(SceneObject thing, Action clicked, bool ground = true)
    {
        if (ground)
            thing.Add<Image>(image => image.Colour = Colours.Clear);
        thing.Add<Button>(button =>
        {
            button.Transition = Transition.None;
            button.Clicked.Bind(clicked);
        });
    }

    /// <summary>A picture that fills a frame; what is too high is cut off.</summary>
    static (SceneObject Frame, Image Picture) AddFramed(SceneObject parent, string picture, float x, float width)
    {
        const float height = 44, edge = 3;
        var place = Ui.Node(parent, "Picture");
        place.Rect.Place(0, 1, x, -3, width, height);
        var window = Ui.Node(place, "Window");
        window.Rect.Fill(edge, edge, edge, edge);
        window.Add<RectMask>();
        var image = Ui.Picture(window, picture, keepAspect: false);
        var size = width - 2 * edge;
        image.Rect.Place(0.5f, 0.55f, 0, 0, size, size * ShapeOfPicture);
        var frame = Ui.Plate(place, "Frame", 14);
        frame.Rect.Fill(-4, -4, -4, -4);
        frame.CatchesPointer = false;
        return (place, image);
    }

    /// <summary>Hangs below the counter of the bosses, under the notes.</summary>
    static SceneObject AddSlip(SceneObject bar, Text warning)
    {
        const float width = 372, height = 30;
        var slip = Ui.Plate(bar, "ButtonBlood", 12);
        slip.Rect.Place(1, 0, -8, 0, width, height);
        slip.Rect.Pivot = Vector2.One;
        slip.CatchesPointer = false;
        var text = Ui.Text(slip.Owner, warning, new TextStyle { Size = 17, Bold = true, Alignment = TextAlign.Centre }).Shrinking(12);
        text.Rect.Fill(10, 0, 10, 0);
        slip.Owner.SetActive(false);
        return slip.Owner;
    }

    static AdversityCardView AddCard(SceneObject note)
    {
        const float width = 190;
        var place = Ui.Node(note, "Place").Sized(height: width * CardFace.Size.Y / CardFace.Size.X);
        var card = Ui.Node(place, "Card");
        card.Rect.Place(0.5f, 0.5f, 0, 0, CardFace.Size.X, CardFace.Size.Y);
        card.Transform.LocalScale = new Vector3(width / CardFace.Size.X);
        return AdversityCardView.Build(card, card.Add<CanvasGroup>(group => group.BlocksPointer = false));
    }

    static Label AddSignAndCount(SceneObject view, string sign, Vector4 colour)
    {
        Ui.Sign(view, sign, colour).Rect.Place(0, 0.5f, 0, 1, SignSize, SignSize);
        return AddCount(view, SignSize + 7);
    }

    static Label AddCount(SceneObject view, float x)
    {
        var label = AddText(view, 26, Colours.Light);
        label.Rect.Fill(x, 0, -8, -2);
        return label;
    }

    static Label AddText(SceneObject parent, float size, Vector4 colour)
    {
        var label = Ui.Heading(parent, "", size);
        (label.Colour, label.Wrap) = (colour, false);
        return label;
    }

    /// <summary>A name and its number at the right.</summary>
    static (Label Title, Label Count) AddLine(SceneObject note)
    {
        var line = Ui.Row(note, "Line", spacing: 12);
        var title = AddNoteText(line, 18);
        title.Owner.Growing();
        var count = AddText(line, 26, Colours.Ink);
        return (title, count);
    }

    static Label AddNoteText(SceneObject note, float size)
    {
        var label = Ui.Text(note, "", new TextStyle { Size = size, Bold = true });
        label.Colour = Colours.Ink;
        return label;
    }
}
