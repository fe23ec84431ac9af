using Movra.ControllersAndViews;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>A tamed creature at its master's side.</summary>
public sealed class TamedCreatureView : DropableObject<TamedCreatureDropReciever, CreatureCard>
{
    TamedCreatureDiceOnBoard _creatureDice = null!;
    TextTooltipTrigger _meaning = null!;

    public event Action<CreatureCard>? EventCreatureClicked;

    public CreatureCard CreatureCard { get; private set; } = null!;

    protected override CreatureCard GetDroppedObject => CreatureCard;
    protected override DiceOnBoardTemplate Place => _creatureDice;
    protected override DieView Mesh => _creatureDice.DiceView;

    public static TamedCreatureView Build(SceneObject place) =>
        place.Add<TamedCreatureView>(it =>
        {
            it._creatureDice = TamedCreatureDiceOnBoard.Build(it.BuildStand(place));
            it._meaning = TextTooltipTrigger.Build(place, "");
            it._meaning.OnShow = () => it._meaning.SetMessage($"{Texts.Game.TamedCreature(it.CreatureCard.BaseHealth)}");
        });

    public void Initialize(CreatureCard creature)
    {
        // The one before it may have gone from the hand to its target.
        if (creature != CreatureCard)
            _creatureDice.Container.Land();
        CreatureCard = creature;
        _creatureDice.Setup(creature);
        _meaning.Renew();
        Refresh();
    }

    public void OnClicked(CreatureCard creature) => EventCreatureClicked?.Invoke(creature);

    /// <summary>Taking it in the hand counts as choosing it.</summary>
    protected override void OnBeginDrag() => OnClicked(CreatureCard);
    protected override void OnCreated() => _creatureDice.EventCreatureClicked += OnClicked;
    protected override void OnDestroyed() => _creatureDice.EventCreatureClicked -= OnClicked;
}
