namespace Movra.Logic.Camp;

/// <summary>Tells whether camp places ask for certain values of the dice.</summary>
public interface IPlaceValidationStateProvider
{
    bool ArePlacesRequirementsActive { get; }
    void SetPlacesRequirementsActive(bool active);
}
