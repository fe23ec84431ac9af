namespace Movra.Game;

/// <summary>Where the camera stands.</summary>
public enum WorldPositionType
{
    NoType, SelectAdventurerPlace, Camp, Watch, Graveyard, Durodadodi, Runes, ZoomOut, Map, MainMenu, MenuSecondary, HeroesView,
    GameplayPauseMenu,
}
