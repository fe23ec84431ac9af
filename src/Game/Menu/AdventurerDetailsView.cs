using Movra.Game.View;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game;

/// <summary>What somebody can do: at the camp, and with five ability cards.</summary>
public sealed class AdventurerDetailsView : Component
{
    const int AbilityCards = 5;

    readonly List<AbillityCardInMenu> _abilityCardsViews = [];
    AdventurerCardToSelectView _selectedAdventurerCard = null!;
    Label _adventurerName = null!, _adventurerDescription = null!;
    AbillityCardInMenu _campAbility = null!;
    Button _addButton = null!;
    Label _addText = null!;

    public event Action? OnAddToTeamRequest;
    public event Action? OnPreviousAdventurerRequested;
    public event Action? OnNextAdventurerRequested;

    public AdventurerVisualData? CurrentAdventurer { get; private set; }

    public static AdventurerDetailsView Build(SceneObject window, float width)
    {
        const float left = 96, x = 382, room = 722, picture = 262, arrow = 52;
        var place = Ui.Node(window, "Details");
        var details = place.Add<AdventurerDetailsView>();
        details._selectedAdventurerCard = AdventurerCardToSelectView.Build(place, left, 122, picture, named: false);
        details._addButton = Ui.Button(place, Texts.MainMenu.Party_Add, () => details.OnAddToTeamRequest?.Invoke(), PlateSet.Amber, "ic_create", 48)
            .At(left, 500, picture, 50);
        details._addText = details._addButton.Owner.GetInChildren<Label>(inactive: true)!;
        details._adventurerName = MenuLook.Bold(place, "", 30, roughness: 0.7f).At(x + 4, 112, 220, 40);
        details._adventurerDescription = Ui.Text(place, "", 20, TextAlign.Right).Shrinking(14).At(x + 230, 112, room - 236, 40);
        details._campAbility = AbillityCardInMenu.Build(place, x, 158, room, isCamp: true);
        for (var i = 0; i < AbilityCards; i++)
            details._abilityCardsViews.Add(AbillityCardInMenu.Build(place, x, 244 + i * 81, room));
        Ui.Button(place, "", () => details.OnPreviousAdventurerRequested?.Invoke(), PlateSet.Outline, "Back", 40).At(34, 300, arrow, 60);
        Ui.Button(place, "", () => details.OnNextAdventurerRequested?.Invoke(), PlateSet.Outline, "ic_next", 40)
            .At(width - 34 - arrow, 300, arrow, 60);
        return details;
    }

    public void Setup(AdventurerVisualData adventurer, AbilityCardVisualDataSet abilityCards, bool canBeAdded)
    {
        CurrentAdventurer = adventurer;
        _selectedAdventurerCard.Setup(adventurer);
        (_adventurerName.Words, _adventurerDescription.Words) = (adventurer.LocalizedName, adventurer.LocalizedDescription);
        _campAbility.Setup(adventurer.CampActionImage, adventurer.LocalizedCampActionTitle, adventurer.LocalizedCampActionDescription);
        for (var i = 0; i < _abilityCardsViews.Count; i++)
            _abilityCardsViews[i].Setup(abilityCards.GetAbilityCardVisualData(adventurer.AbilityCardTypes[i]));
        SetAddToTeamButton(canBeAdded);
    }

    public void SetAddToTeamButton(bool canBeAdded)
    {
        _addButton.Interactable = canBeAdded;
        _addText.Words = canBeAdded ? Texts.MainMenu.Party_Add : Texts.MainMenu.Party_Joined;
    }
}

/// <summary>A line that says what an ability does.</summary>
public sealed class AbillityCardInMenu : Component
{
    Image _picture = null!;
    Label _abillityName = null!, _abillityDescription = null!;

    public static AbillityCardInMenu Build(SceneObject parent, float x, float y, float width, bool isCamp = false)
    {
        var place = Ui.Plate(parent, isCamp ? "ButtonOutline" : "Panel", 10).Owner.At(x, y, width, 75);
        return place.Add<AbillityCardInMenu>(row =>
        {
            row._picture = isCamp ? Ui.Picture(place, "CampAction/Heal").At(20, 12, 50, 50) : Ui.Picture(place, "Ability/Wound").At(9, 7, 76, 61);
            row._picture.Colour = isCamp ? Colours.Amber : Colours.White;
            row._abillityName = MenuLook.Bold(place, "", 19).Shrinking(13, wrap: true).At(96, 6, 150, 63);
            row._abillityDescription = Ui.Text(place, "", 18).Shrinking(13, wrap: true).At(252, 6, width - 266, 63);
        });
    }

    public void Setup(AbilityCardVisualData card) => Setup(card.Image, card.LocalizedTitle, card.LocalizedDescription);

    public void Setup(Sprite picture, Text name, Text description) =>
        (_picture.Sprite, _abillityName.Words, _abillityDescription.Words) = (picture, name, description);
}
