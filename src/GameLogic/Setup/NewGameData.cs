/*
 * Wraps the DataCollection that a new GameModel is built from.
 */
namespace Movra.Logic;

/// <summary>What a game of ours is created from.</summary>
public class NewGameData : NewGameData_core
{
    [Saved] readonly DataCollection _dataCollection;

    public NewGameData(DataCollection dataCollection) => _dataCollection = dataCollection;

    /// <summary>
    /// The copy shares the DataCollection with the object it was made from.
    /// </summary>
    public NewGameData(NewGameData objectToCopy) : base(objectToCopy) => _dataCollection = objectToCopy._dataCollection;

    public DataCollection DataCollection => _dataCollection;

    public override NewGameData GetCopy() => new(this);

    protected override void setDefaultValues()
    {
        base.setDefaultValues();
        // Comes after the base defaults so that they can't overwrite it.
        GameAppVersion = "0.0.0";
    }
}
