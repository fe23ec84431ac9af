/*
 * Builds and fills the page about one adventurer: a tall picture on the left, then the name, the
 * description and a column of ability rows, with buttons to add somebody and to step to the
 * neighbours. Build lays the parts out once without words, and Setup fills those same parts for
 * each adventurer shown. The buttons only raise events; the listener changes the party and then
 * calls SetAddToTeamButton or Setup. Each row is an AbillityCardInMenu, sized by the measures for
 * phone or tablet.
 */
using Movra.ControllersAndViews;
using Movra.Game.View;
using Movra.Runtime;

namespace Movra.Game;

/// <summary>What somebody can do: at the camp, and with five ability cards.</summary>
public sealed class AdventurerDetailsView : Component
{
    const int AbilityCards = 5;

    /// <summary>How large everything is. A window that is high for its width has room for more.</summary>
    sealed record Measures(float Height, float Picture, float Row, float Text);

    /// <summary>
    /// Six rows have to fit below y = 158. On a phone the camp row and its double gap lead to 245,
    /// and five rows of 75 with gaps of 6 end at 644 of 692. On a tablet the last row ends at 842
    /// of 912. Check this sum when a height or a row changes.
    /// </summary>
    static readonly Measures Phone = new(692, 262, 75, 18), Tablet = new(912, 330, 108, 22);

    readonly List<AbillityCardInMenu> _abilityCardsViews = [];
    AdventurerCardToSelectView _selectedAdventurerCard = null!;
    Label _adventurerName = null!, _adventurerDescription = null!;
    AbillityCardInMenu _campAbility = null!;
    Button _addButton = null!, _nextButton = null!;
    Label _addText = null!;
    SceneObject _addSign = null!;

    public event Action? OnAddToTeamRequest;
    public event Action? OnPreviousAdventurerRequested;
    public event Action? OnNextAdventurerRequested;

    /// <summary>
    /// Null until the first Setup.
    /// </summary>
    public AdventurerVisualData? CurrentAdventurer { get; private set; }

    public static AdventurerDetailsView Build(SceneObject window, float width, bool isTablet)
    {
        const float left = 96, top = 122, gap = 6, arrow = 52;
        var (height, picture, row, text) = isTablet ? Tablet : Phone;
        // The picture is three wide to four high. For a phone, x is 96 + 262 + 24 = 382 and the
        // button starts at 122 + 349.3 + 29, about 500. For a tablet they are 450 and 591.
        var (x, belowPicture) = (left + picture + 24, top + picture * 4 / 3 + 29);
        var room = width - x - left;
        // The higher one lies over the window, with the same middle.
        var place = isTablet ? MenuLook.Window(window, Texts.MainMenu.Party, 0, (Phone.Height - height) / 2, width, height) : Ui.Node(window, "Details");
        var details = place.Add<AdventurerDetailsView>();
        details._selectedAdventurerCard = AdventurerCardToSelectView.Build(place, left, top, picture, named: false);
        // The lambda looks the event up when the button is pressed, so listeners that join after
        // Build are heard as well.
        details._addButton = Ui.Button(place, Texts.MainMenu.Party_Add, () => details.OnAddToTeamRequest?.Invoke(), PlateSet.Amber, "ic_create", 48)
            .At(left, belowPicture, picture, 50);
        details._addText = details._addButton.Owner.GetInChildren<Label>(inactive: true)!;
        // Found by the name of the icon given to the button above, so both strings have to change
        // together.
        details._addSign = details._addButton.Owner.Find("ic_create")!;
        details._adventurerName = MenuLook.Bold(place, "", 30, roughness: 0.7f).At(x + 4, 112, 220, 40);
        details._adventurerDescription = Ui.Text(place, "", 20, TextAlign.Right).Shrinking(14).At(x + 230, 112, room - 236, 40);
        var y = 158f;
        details._campAbility = AbillityCardInMenu.Build(place, x, y, room, row, text, isCamp: true);
        // The camp ability stands apart from the cards by two gaps instead of one.
        y += row + 2 * gap;
        for (var i = 0; i < AbilityCards; i++, y += row + gap)
            details._abilityCardsViews.Add(AbillityCardInMenu.Build(place, x, y, room, row, text));
        Ui.Button(place, "", () => details.OnPreviousAdventurerRequested?.Invoke(), PlateSet.Outline, "Back", 40).At(34, height / 2 - 46, arrow, 60);
        details._nextButton = Ui.Button(place, "", () => details.OnNextAdventurerRequested?.Invoke(), PlateSet.Outline, "ic_next", 40)
            .At(width - 34 - arrow, height / 2 - 46, arrow, 60);
        return details;
    }

    public void Setup(AdventurerVisualData adventurer, AbilityCardVisualDataSet abilityCards, bool canBeAdded)
    {
        CurrentAdventurer = adventurer;
        _selectedAdventurerCard.Setup(adventurer);
        (_adventurerName.Words, _adventurerDescription.Words) = (adventurer.LocalizedName, adventurer.LocalizedDescription);
        _campAbility.Setup(adventurer.CampActionImage, adventurer.LocalizedCampActionTitle, adventurer.LocalizedCampActionDescription);
        // The count comes from the rows built, not from the adventurer, so AbilityCardTypes needs
        // at least five entries or the index fails.
        for (var i = 0; i < _abilityCardsViews.Count; i++)
            _abilityCardsViews[i].Setup(abilityCards.GetAbilityCardVisualData(adventurer.AbilityCardTypes[i]));
        SetAddToTeamButton(canBeAdded);
    }

    public void EnableCardHighlights(bool enable)
    {
        if (enable)
            _selectedAdventurerCard.EnableHighlights();
        else
            _selectedAdventurerCard.DisableHighlights();
    }

    public void SetAddToTeamButton(bool canBeAdded)
    {
        // Nobody joins twice: the focus goes on to the next adventurer.
        if (!canBeAdded && _addButton.Owner.Get<SelectableComponent>()?.HasFocus() == true)
            _nextButton.Owner.Get<SelectableComponent>()!.Enter(NavigationDirection.INVALID, true);
        // Switched only after the focus was looked at above, while the button could still be the
        // one that holds it.
        _addButton.Interactable = canBeAdded;
        _addSign.SetActive(canBeAdded);
        _addText.Words = canBeAdded ? Texts.MainMenu.Party_Add : Texts.MainMenu.Party_Joined;
    }
}

/// <summary>A line that says what an ability does.</summary>
public sealed class AbillityCardInMenu : Component
{
    Image _picture = null!;
    Label _abillityName = null!, _abillityDescription = null!;

    public static AbillityCardInMenu Build(SceneObject parent, float x, float y, float width, float height, float text, bool isCamp = false)
    {
        const float edge = 7, margin = 12, nameWidth = 150;
        // A phone row of 75 gives a picture 61 high and 76.25 wide. The name then starts at 96.25
        // and the description at 252.25, and the description takes what is left of the width, less
        // the margin.
        var (high, wide) = (height - 2 * edge, (height - 2 * edge) * 5 / 4);
        var (nameLeft, textLeft) = (wide + 20, wide + 26 + nameWidth);
        var place = Ui.Plate(parent, isCamp ? "ButtonOutline" : "Panel", 10).Owner.At(x, y, width, height);
        return place.Add<AbillityCardInMenu>(row =>
        {
            // The camp sign keeps a margin all round, while a card picture fills the row between
            // its edges. Both sprites only hold the place until Setup sets the real one.
            row._picture = isCamp
                ? Ui.Picture(place, "CampAction/Heal").At(edge + margin, margin, wide - 2 * margin, height - 2 * margin)
                : Ui.Picture(place, "Ability/Wound").At(edge + 2, edge, wide, high);
            row._picture.Colour = isCamp ? Colours.Amber : Colours.White;
            row._abillityName = MenuLook.Bold(place, "", text + 1).Shrinking(13, wrap: true).At(nameLeft, edge, nameWidth, high);
            row._abillityDescription = Ui.Text(place, "", text).Shrinking(13, wrap: true).At(textLeft, edge, width - textLeft - margin, high);
        });
    }

    public void Setup(AbilityCardVisualData card) => Setup(card.Image, card.LocalizedTitle, card.LocalizedDescription);

    /// <summary>
    /// The camp action comes in through this overload, as its picture and words belong to the
    /// adventurer and not to a card.
    /// </summary>
    public void Setup(Sprite picture, Text name, Text description) =>
        (_picture.Sprite, _abillityName.Words, _abillityDescription.Words) = (picture, name, description);
}
