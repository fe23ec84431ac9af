using Movra.ControllersAndViews;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.View;

public sealed partial class AdventurerView
{
    const float Socket = 52, TamedDie = 48, LeftOfCards = 206, CardGap = 6;
    const int MostRests = 3;

    readonly List<Image> _campRestsIcons = [];
    readonly Arrangement _arrangement = new();
    Image _portrait = null!, _portraitDead = null!, _selectionOutline = null!, _choiceOutline = null!, _woundsIcon = null!, _campIcon = null!;
    Image _rangeIcon = null!;
    Label _name = null!, _range = null!, _equippedSectionLabel = null!;
    LayoutElement _layoutElement = null!;
    SceneObject _equippedCardsSection = null!, _notEquippedCardsSection = null!, _campSpecialAbilityDetails = null!;
    FadeHelper _equippedCardsFadeHelper = null!, _notEquippedCardsFadeHelper = null!;
    CampAbilityView _campAbilityView = null!;

    // What a tutorial points at.
    internal RectTransform PortraitPlace => _portrait.Rect;
    internal RectTransform RangePlace { get; private set; } = null!;
    internal RectTransform WoundsPlace => _woundsIcon.Rect;
    internal RectTransform RestsPlace => _campRestsIcons[0].Rect;
    internal RectTransform CampAbilityPlace => _campAbilityView.TextPlace;
    internal RectTransform DicePlace => _diceViews[1].Rect;

    public static AdventurerView Build(SceneObject list) => Builders.Build(() =>
    {
        var entry = Ui.Node(list, "Adventurer").Sized(height: BASE_SECTION_HEIGHT);
        entry.Add<Image>(image => image.Colour = Colours.Clear);
        entry.Add<RectMask>();
        return entry.Add<AdventurerView>(view =>
        {
            view._layoutElement = entry.Get<LayoutElement>()!;
            view._choiceOutline = Ui.Plate(entry, "ButtonOutline");
            view._choiceOutline.Rect.Fill(1, 1, 1, 1);
            view._choiceOutline.CatchesPointer = false;
            view._selectionOutline = Ui.Plate(entry, "FrameChosen");
            view._selectionOutline.Rect.Fill();
            (view._selectionOutline.CatchesPointer, view._selectionOutline.Alpha) = (false, 0);
            view.SelectableComponentUI = entry.AddFocus(canBeClicked: true, outside: 0); // seen also on whoever is chosen
            view.AddPortrait(entry);
            view.AddName(entry);
            view.AddDice(entry);
            view.AddMarks(entry);
            (view._equippedCardsSection, view._equippedCardsFadeHelper) = AddSection(entry, "Equipped");
            (view._notEquippedCardsSection, view._notEquippedCardsFadeHelper) = AddSection(entry, "Not equipped");
            view.AddCampAbility(entry);
        });
    });

    void AddPortrait(SceneObject entry)
    {
        var place = Ui.Node(entry, "Portrait");
        _arrangement.Add(place.Rect, new(10, 10, 105, 105), new(15, 10, 122, 122));
        _portrait = Ui.Picture(place, "Adventurer/RangerPortrait");
        _portraitDead = Ui.Picture(place, "Adventurer/RangerDeadPortrait");
        var frame = Ui.Plate(place, "Frame");
        frame.Rect.Fill(-5, -5, -5, -5);
        frame.CatchesPointer = false;
        _campIcon = Ui.Sign(place, "Camp", Colours.Amber);
        _campIcon.Rect.Place(0, 1, 4, -4, 30, 30);
        for (var i = 0; i < Adventurer.MAX_TAMED_CREATURES_COUNT; i++)
        {
            var creature = Ui.Node(place, $"Tamed creature {i + 1}");
            creature.Rect.Place(1, 0, 6 - i * (TamedDie - 2), -6, TamedDie, TamedDie);
            _tamedCreatureViews.Add(TamedCreatureView.Build(creature));
        }
    }

    void AddName(SceneObject entry)
    {
        _name = Ui.Heading(entry, "", 23).Shrinking(14);
        _name.Colour = Colours.Light;
        _arrangement.AddFading(_name, new(124, 7, 114, 28), new(12, 138, 128, 28));
        _rangeIcon = Ui.Sign(entry, "Range", Colours.PaperEdge);
        _arrangement.AddFading(_rangeIcon, new(248, 11, 20, 20), new(54, 170, 20, 20));
        _range = Ui.Heading(entry, "", 21);
        Explain(_rangeIcon, Texts.Rulebook.Range_Text);
        Explain(_range, Texts.Rulebook.Range_Text);
        _arrangement.AddFading(_range, new(271, 7, 22, 28), new(78, 166, 22, 28));
        RangePlace = Ui.Node(entry, "Range").Rect;
        _arrangement.Add(RangePlace, new(249, 7, 34, 28), new(55, 166, 34, 28));
    }

    void AddDice(SceneObject entry)
    {
        for (var i = 0; i < Adventurer.DICE_COUNT; i++)
        {
            var socket = Ui.Plate(entry, "Frame", 12);
            socket.CatchesPointer = false;
            _arrangement.Add(socket.Rect, new(123 + i * 57, 42, Socket, Socket), new(150, 11 + i * 60, Socket, Socket));
            var die = Ui.Node(socket.Owner, "Die");
            die.Rect.Place(0.5f, 0.5f, 0, 0, Socket, Socket);
            _diceViews.Add(DiceViewInUI.Build(die));
        }
    }

    void AddMarks(SceneObject entry)
    {
        for (var i = 0; i < MostRests; i++)
        {
            _campRestsIcons.Add(Ui.Sign(entry, "Resting", Colours.PaperEdge));
            Explain(_campRestsIcons[i], Texts.Game.Rests);
            _arrangement.Add(_campRestsIcons[i].Rect, new(124 + i * 26, 96, 20, 20), new(14, 14 + i * 24, 0, 0));
        }
        _woundsIcon = Ui.Picture(entry, "AdventurersAtlas/exhausted_stage1");
        _arrangement.AddFading(_woundsIcon, new(250, 94, 40, 27), new(104, 167, 38, 26));
        Explain(_woundsIcon, Texts.Game.ExhaustedCards);
    }

    static void Explain(Graphic sign, Text meaning)
    {
        sign.CatchesPointer = true;
        TextTooltipTrigger.Build(sign.Owner, meaning);
    }

    void AddCampAbility(SceneObject entry)
    {
        _campSpecialAbilityDetails = Ui.Node(entry, "Camp ability").At(308, 0, 770, BASE_SECTION_HEIGHT);
        _campAbilityView = CampAbilityView.Build(_campSpecialAbilityDetails);
        _equippedSectionLabel = AddSectionLabel(_equippedCardsSection, Texts.Rulebook.Equipped);
        AddSectionLabel(_notEquippedCardsSection, Texts.Game.NotEquipped);
    }

    static Label AddSectionLabel(SceneObject section, Text text)
    {
        var label = Ui.Heading(section, text, 20).Shrinking(12, wrap: true).At(15 - LeftOfCards, 10, LeftOfCards - 30, 40);
        label.Owner.Add<LayoutElement>(element => element.IgnoreLayout = true);
        return label;
    }

    static (SceneObject Section, FadeHelper Fade) AddSection(SceneObject entry, string name)
    {
        var section = Ui.Row(entry, name, spacing: CardGap);
        return (section, new FadeHelper(section.Add<CanvasGroup>(), section, AnimationConsts.AdventurerDetailsFadeDuration));
    }

    static void PlaceSection(SceneObject section, float top) =>
        section.At(LeftOfCards, top, Adventurer.ACTIVE_CARDS_COUNT * (AbilityCardDetailsView.Size.X + CardGap), ABILITY_SECTION_HEIGHT);
}
