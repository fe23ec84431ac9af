using Game.Views;
using Movra.ControllersAndViews;
using Movra.Game.Tutorial;
using Movra.Game.View;
using Movra.Runtime;

namespace Movra.Game;

/// <summary>Knows every view of the board. The scene fills it, and whoever plays the game finds the views here.</summary>
public class ViewControllerManager : ViewControllersManager_core
{
    [Inject(Optional = true)] readonly ICampPlaceTransformsProvider? _campPlaceTransformsProvider = null;

    [Inject(Optional = true)] public IRunesVFXService? RunesVFXService { get; private set; }
    public RollDicesView RollDicesView { get; set; } = null!;
    public CreatureCardsLineView CreatureCardsLineView { get; set; } = null!;
    public GraveyardView GraveyardView { get; set; } = null!;
    public MapView MapView { get; set; } = null!;
    public CreatureCardViewsManager CreatureCardViewsManager { get; set; } = null!;
    public ConfirmEndPhaseView ConfirmEndPhaseView { get; set; } = null!;
    public AdventurersView AdventurersView { get; set; } = null!;
    public GameStatusPresenter GameStatusView { get; set; } = null!;
    public RefreshCreatureLineController RefreshCreatureLineController { get; set; } = null!;
    public GameOverView GameOverView { get; set; } = null!;
    public MomentView MomentView { get; set; } = null!;
    public CampView CampView { get; set; } = null!;
    public PickNextLocationView PickNextLocationView { get; set; } = null!;
    public ScoutView ScoutView { get; set; } = null!;
    public ElvenScoutView ElvenScoutView { get; set; } = null!;
    public SelectDurodadodiView SelectDurodadodiView { get; set; } = null!;
    public NavigationPanel NavigationPanel { get; set; } = null!;
    public FirewoodOnBoardView FirewoodOnBoardView { get; set; } = null!;
    public RunesTriggerView RunesTriggerView { get; set; } = null!;
    public TutorialDialogView TutorialDialogView { get; set; } = null!;
    public HintPresenter HintView { get; set; } = null!;
    public NextDurodadodiDetailsView NextDurodadodiDetailsView { get; set; } = null!;
    public HordeDetailsView HordeDetailsView { get; set; } = null!;
    public DiceViewRoller DiceViewRoller { get; set; } = null!;
    public VisualDataCollection VisualDataCollection { get; set; } = null!;
    public ClickDetector ClickAnywhereDetector { get; set; } = null!;
    public ViewGamepadManager ViewGamepadManager { get; set; } = null!;
    public CreatureCardUIAnimationController CreatureCardUIAnimationController { get; set; } = null!;

    protected override void OnStarted() => _campPlaceTransformsProvider?.SetDiceSpacesVissibility(true);
}
