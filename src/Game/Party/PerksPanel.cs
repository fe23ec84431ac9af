using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>The lasting effects of the game as a row of signs. A press opens what they mean over the darkened board.</summary>
public sealed partial class PerksPanel : Component
{
    readonly List<PerkView> _perkViews = [];
    List<PerkType> _perks = [];
    PerkVisualDataSet _perkVisualDataSet = null!;
    FadeHelper _backgroundFadeHelper = null!;
    bool _showDetails;

    public event Action? EventDetailsOpened;

    /// <summary>Nothing while it is read in full. Effects that last for several attacks say the same for each.</summary>
    string Meaning => _showDetails ? ""
        : string.Join("\n", _perkVisualDataSet.Set.Where(perk => _perks.Contains(perk.Type))
            .Select(perk => $"{perk.LocalizedDescription}").Distinct());

    public void Initialize(PerkVisualDataSet perks)
    {
        _perkVisualDataSet = perks;
        _perksPanelDetailsView.Initialize(perks.Set);
        _perkViews.AddRange(perks.Set.Select(perk => PerkView.Build(_row, perk)));
        Refresh();
    }

    public void Deinitialize() { }

    public void OnGameStateChanged(GameModel model)
    {
        _perks = [.. model.Perks.Concat(model.CreatureLineHolder.Perks).Where(perk => _perkVisualDataSet.Set.Any(data => data.Type == perk))];
        _showDetails = false;
        Refresh();
    }

    public void OnCameraMoved(WorldPositionType position) => OnDetailsClick();

    public void OnClick()
    {
        if (_perks.Count == 0)
            return;
        _showDetails = !_showDetails;
        Refresh();
        if (_showDetails)
            EventDetailsOpened?.Invoke();
    }

    public void OnDetailsClick()
    {
        _showDetails = false;
        Refresh();
    }

    void Refresh()
    {
        foreach (var view in _perkViews)
            view.Owner.SetActive(_perks.Contains(view.PerkType));
        _view.SetActive(_perks.Count > 0);
        _chosen.SetActive(_showDetails);
        _backgroundFadeHelper.SetActive(_showDetails);
        if (_showDetails)
            _perksPanelDetailsView.Show([.. _perks]);
        else
            _perksPanelDetailsView.Hide();
    }
}
