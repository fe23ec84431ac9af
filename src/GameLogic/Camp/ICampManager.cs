namespace Movra.Logic.Camp;

/// <summary>The six places that the whole party shares.</summary>
public interface ICampManager
{
    void RemoveAllDices();
    ICampPlace? GetCampPlace(CampPlaceType type);
    bool HasRuneAnyEffect(RuneType rune);
    int GetValueRelatedTo(RuneType rune);
    bool WereRunesActivated { get; }
    void MarkRunesAsActivated();
    void Upkeep();
}
