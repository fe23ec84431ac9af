/*
 * Keeps two full copies of the details page, one laid out for tablets and one for phones, and
 * shows no more than one. Content and button state go to both copies, so a change of layout needs
 * no new Setup; visibility goes to currentView alone. Events of either copy are passed on as the
 * relay's own. Set chooses the copy when the component starts and again when its rectangle
 * changes.
 */
using Movra.Game.View;
using Movra.Runtime;

namespace Movra.Game;

/// <summary>Shows somebody's details in the layout that suits the shape of the screen.</summary>
public sealed class AdventurersDetailsViewRelay : Component
{
    /// <summary>Screens that are wider for their height are those of phones, and of most monitors.</summary>
    const float WidestTablet = 1.5f;

    AdventurerDetailsView _detailsViewTablet = null!, _detailsViewPhone = null!, currentView = null!;

    public event Action? OnAddToTeamRequest;
    public event Action? OnPreviousAdventurerRequested;
    public event Action? OnNextAdventurerRequested;

    public AdventurerVisualData? CurrentAdventurer { get; private set; }
    public bool IsEnabled => currentView.Owner.ActiveSelf;

    /// <summary>
    /// The cast keeps the fraction: 1024 by 768 gives 1.33 and is a tablet, 1920 by 1080 gives 1.78
    /// and is not. Exactly 1.5 still counts as a tablet.
    /// </summary>
    static bool IsTablet => Devices.Graphics.Size is var (width, height) && (float)width / height <= WidestTablet;

    public static AdventurersDetailsViewRelay Build(SceneObject window, float width)
    {
        var place = Ui.Node(window, "Details");
        return place.Add<AdventurersDetailsViewRelay>(relay =>
        {
            relay._detailsViewTablet = relay.Listen(AdventurerDetailsView.Build(place, width, isTablet: true));
            relay._detailsViewPhone = relay.Listen(AdventurerDetailsView.Build(place, width, isTablet: false));
            // A first choice, so that IsEnabled and SetActive have a view to work on before
            // OnStarted looks at the screen.
            relay.currentView = relay._detailsViewPhone;
        });
    }

    public void SetActive(bool isActive) => currentView.Owner.SetActive(isActive);

    public void Setup(AdventurerVisualData adventurer, AbilityCardVisualDataSet abilityCards, bool canBeAdded)
    {
        CurrentAdventurer = adventurer;
        _detailsViewTablet.Setup(adventurer, abilityCards, canBeAdded);
        _detailsViewPhone.Setup(adventurer, abilityCards, canBeAdded);
    }

    public void SetAddToTeamButton(bool canBeAdded)
    {
        _detailsViewTablet.SetAddToTeamButton(canBeAdded);
        _detailsViewPhone.SetAddToTeamButton(canBeAdded);
    }

    public void EnableCardHighlights(bool enable)
    {
        _detailsViewTablet.EnableCardHighlights(enable);
        _detailsViewPhone.EnableCardHighlights(enable);
    }

    protected override void OnStarted() => Set();
    protected override void OnRectChanged() => Set();

    AdventurerDetailsView Listen(AdventurerDetailsView view)
    {
        view.OnAddToTeamRequest += () => OnAddToTeamRequest?.Invoke();
        view.OnPreviousAdventurerRequested += () => OnPreviousAdventurerRequested?.Invoke();
        view.OnNextAdventurerRequested += () => OnNextAdventurerRequested?.Invoke();
        // Both copies start hidden, so IsEnabled is false until SetActive(true) is called.
        view.Owner.SetActive(false);
        return view;
    }

    /// <summary>What is open stays open in the other layout.</summary>
    void Set()
    {
        // Whether the page is open must be read before currentView changes, because IsEnabled asks
        // the current view.
        var (wasActive, next) = (IsEnabled, IsTablet ? _detailsViewTablet : _detailsViewPhone);
        if (next == currentView)
            return;
        SetActive(false);
        currentView = next;
        SetActive(wasActive);
    }
}
