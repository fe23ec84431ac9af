using System.Numerics;
using Movra.ControllersAndViews;
using Movra.ControllersAndViews.AnimationSequence;
using Movra.Game.View.CreatureCards;
using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>A creature or summon card that stands on the board.</summary>
public sealed class CreatureCardView3D : Component
{
    /// <summary>Before the card is scaled by <see cref="CreatureCardViewsManager.CARD_SCALE"/>.</summary>
    const float Width = 1.194f;
    const float WidthAwayFromLine = 0.66f;
    const float Height = Width * 1.4f;

    /// <summary>Degrees.</summary>
    internal const float LeaningBack = 17;

    public AdversityCardView Card { get; set; } = null!;

    /// <summary>Where a dialog about the card stands.</summary>
    public Transform DialogTextPosition { get; set; } = null!;
    public Transform AddOrRemoveAnimationAnchor { get; set; } = null!;

    public CastsShadow Shadow { get; set; } = null!;

    /// <summary>What can be seen; the board needn't draw cards that lie in the piles.</summary>
    public SceneObject Body { get; set; } = null!;

    /// <summary>Cards of lower layers lie behind those of higher ones, wherever they stand.</summary>
    public int Layer { set => Body.Get<Canvas>()!.SortOrder = value; }

    /// <summary>How far the card leans back on its lower edge.</summary>
    internal float Leaning { set => Body.Transform.LocalEuler = new Vector3(value, 0, 0); }

    public Vector3 AddOrRemoveAnimationPosition => AddOrRemoveAnimationAnchor.Position;
    public SelectableComponentUI SelectableComponentUI => Card.SelectableComponentUI;
    public CanvasGroup MainCanvasGroup => Card.MainCanvasGroup;
    public bool IsSelected { get => Card.IsSelected; set => Card.IsSelected = value; }
    public InteractiveElementStateType ActiveState { get => Card.ActiveState; set => Card.ActiveState = value; }
    public bool IsLookedAt { get => Card.IsLookedAt; set => Card.IsLookedAt = value; }

    public static CreatureCardView3D Build(SceneObject parent, string name)
    {
        var card = new SceneObject(name, parent);
        var body = CardFace.BuildOnBoard("Body", Width, pivot: new Vector2(0.5f, 0), card);
        body.Transform.LocalEuler = new Vector3(LeaningBack, 0, 0);
        var firelight = body.Add<InFirelight>();
        var group = body.Add<CanvasGroup>();
        var shadow = body.Add<CastsShadow>(shadow => (shadow.Width, shadow.Top, shadow.Flat) =
            (Width * CreatureCardViewsManager.CARD_SCALE, Height * CreatureCardViewsManager.CARD_SCALE, true));
        body.SetActive(false);
        return card.Add<CreatureCardView3D>(view =>
        {
            (view.Body, view.Shadow, view.Card) = (body, shadow, AdversityCardView.Build(body, group, firelight));
            (view.DialogTextPosition, view.AddOrRemoveAnimationAnchor) = (Anchor("Dialog"), Anchor("Pile"));
        });

        Transform Anchor(string anchor)
        {
            var place = new SceneObject(anchor, card);
            place.Transform.LocalPosition = new Vector3(0, Height / 2, 0);
            return place.Transform;
        }
    }

    public void Initialize(IAdversityCard card, CreatureCardVisualDataSet visualData)
    {
        if (card is SummonCard)
            Card.SummonCardParticles ??= SummonSparks.Build(Owner, Width, Height);
        Card.Initialize(card, visualData);
    }

    /// <summary>Places the card. The board doesn't draw it where nobody sees it, and the fallen and the waiting are smaller than the living.</summary>
    public void PutOn(PileType pileType, Vector3 position)
    {
        const float nearby = 2;
        var isAway = pileType is PileType.Graveyard or PileType.Durodadodi;
        Transform.Position = position;
        Leaning = LeaningBack;
        // The line and the graveyard lay their cards over each other.
        if (!isAway && pileType != PileType.Line)
            Layer = 0;
        Body.SetActive(Vector3.Distance(position, CreatureCardViewsManager.SPACE_NOT_VISIBLE) > nearby);
        if (!Body.ActiveSelf)
            Card.SummonCardParticles?.SetActive(false);
        Body.Transform.LocalScale = new Vector3((isAway ? WidthAwayFromLine : Width) / CardFace.Size.X);
        Card.Firelight!.IsElsewhere = isAway;
        Shadow.Enabled = !isAway;
    }

    public void Refresh() => Card.Refresh();
    public IAnimationSequenceElement_core GetDamageAnimation(int damage) => Card.GetDamageAnimation(damage);
    public IAnimationSequenceElement_core GetDefeatedAnimation() => Card.GetDefeatedAnimation();
    public IAnimationSequenceElement_core GetDefeatedAnimation(float burnsAfter, string sound) => Card.GetDefeatedAnimation(burnsAfter, sound);
    public IAnimationSequenceElement_core GetPowerActivationAnimation(PowerTiming timing) => Card.GetPowerActivationAnimation(timing);
}
