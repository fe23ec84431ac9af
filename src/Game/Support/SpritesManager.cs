using Movra.Logic;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>The pictures and colours that the game finds by a value of its rules.</summary>
public sealed class SpritesManager : SpritesManager_core
{
    public const string MenuAtlasName = "MenuAtlas";
    public const string AdventurersAtlasName = "AdventurersAtlas";
    public const string BackgroundImageName = "bg_difficulty_";

    public static Sprite? GetDifficultyBackgroundImage(DifficultyLevel difficulty) =>
        GetSprite(BackgroundImageName + $"{difficulty}".ToLowerInvariant(), MenuAtlasName);

    public static Sprite? GetWoundsIcon(int woundCount) => GetSprite($"exhausted_stage{woundCount}", AdventurersAtlasName);
}
