namespace Movra.Game;

/// <summary>The game's texts by name, in the current language: ScriptLocalization.Game.LKey_Victory.</summary>
/// <remarks>The build writes a class for each file in content/texts and a property for each of its rows.</remarks>
public static partial class ScriptLocalization;
