namespace Movra.Logic;

/// <summary>The faces the tutorial's dice show: for each adventurer three a round, one round after the other.</summary>
public class DiceResultPresetData : DataAsset
{
    [Saved] List<int> _beastMasterDiceResults = [];
    [Saved] List<int> _clericDiceResults = [];
    [Saved] List<int> _rangerDiceResults = [];
    [Saved] List<int> _rogueDiceResults = [];
    [Saved] List<int> _warriorDiceResults = [];
    [Saved] List<int> _wizardDiceResults = [];

    public List<int> DiceResults(AdventurerId adventurer) => adventurer.Index switch
    {
        0 => _beastMasterDiceResults,
        1 => _clericDiceResults,
        2 => _rangerDiceResults,
        3 => _rogueDiceResults,
        4 => _warriorDiceResults,
        5 => _wizardDiceResults,
        _ => [],
    };
}
