using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Logic;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.Game.View.CreatureCards;

public sealed partial class AdversityCardView
{
    const float InkOnInactive = 0.62f, DieRoom = 130, DieMargin = 26;

    CardFace.Front? _front;
    DiceViewInUI? _stolenDice;
    Dice? _shownDice;
    SceneObject _perkSigns = null!;

    /// <summary>The front side. What stands on it is made when it is first seen.</summary>
    public SceneObject Avers { get; set; } = null!;
    public SceneObject Back { get; set; } = null!;
    public SceneObject ActiveOutline { get; set; } = null!;
    public SceneObject InactiveIndicator { get; set; } = null!;
    public SceneObject SelectionOutline { get; set; } = null!;
    public SceneObject DoubleAllDicesPerkIndicator { get; set; } = null!;
    public SceneObject IncreaseDirectDamagePerkIndicator { get; set; } = null!;
    public CanvasGroup MainCanvasGroup { get; set; } = null!;
    public CanvasGroup WoundedCanvasGroup { get; set; } = null!;
    public CanvasGroup IsDeadCanvasGroup { get; set; } = null!;
    public Image IsDeadImage { get; set; } = null!;

    /// <summary>Only summon cards on the board have them.</summary>
    public SceneObject? SummonCardParticles { get; set; }

    /// <summary>Where a die lies that the creature has stolen.</summary>
    public SceneObject StolenDicePlace { get; set; } = null!;
    public DiceDropReciever DiceDropReciever { get; set; } = null!;
    public TamedCreatureDropReciever TamedCreatureDropReciever { get; set; } = null!;
    public SelectableComponentUI SelectableComponentUI { get; set; } = null!;

    /// <summary>What stands on the front; none before it is first seen.</summary>
    internal CardFace.Front? Contents => _front;

    /// <summary>Lets the dark swallow the card while it lies face down; none in a window.</summary>
    public InFirelight? Firelight { get; set; }

    /// <summary>A card of 600 x 840 units that fills its parent, without a creature yet.</summary>
    public static AdversityCardView Build(SceneObject parent, CanvasGroup mainCanvasGroup, InFirelight? firelight = null)
    {
        var card = Ui.Node(parent, "Card");
        // All of the card can be pressed, and dragged.
        card.Add<Image>(image => image.Colour = Colours.Clear);
        var back = CardFace.AddBack(card);
        var avers = Ui.Node(card, "Front");
        var dice = Ui.Node(card, "Stolen die");
        dice.Rect.Place(1, 1, 0, 0, DieRoom, DieRoom);
        // The die stands in the middle of its place.
        dice.Rect.Pivot = new Vector2(0.5f);
        dice.Rect.AnchoredPosition = -new Vector2(DieMargin + DieRoom / 2);
        // A press on the die means the card.
        dice.Add<CanvasGroup>(group => group.BlocksPointer = false);
        var signs = Ui.Node(card, "Perks");
        signs.Rect.Fill();
        var perks = BuildPerks(signs);
        var inactive = CardFace.AddBack(card);
        inactive.Get<Image>()!.Colour = (Colours.Ink * 0.2f) with { W = InkOnInactive };
        var (active, selected) = (CardFace.AddEdge(card, "CardActive"), CardFace.AddEdge(card, "CardChosen"));
        var focus = CardFace.AddEdge(card, "CardFocus");
        var (wounded, dead) = (CardFace.AddMark(card, "Wounded"), CardFace.AddMark(card, "Dead", margin: 110));
        foreach (var mark in (ReadOnlySpan<SceneObject>)[avers, inactive, active, selected, focus, wounded.Owner, dead.Owner, .. perks])
            mark.SetActive(false);
        return card.Add<AdversityCardView>(view =>
        {
            (view.MainCanvasGroup, view.Firelight) = (mainCanvasGroup, firelight);
            (view.Back, view.Avers, view._perkSigns, view.StolenDicePlace) = (back, avers, signs, dice);
            (view.ActiveOutline, view.InactiveIndicator, view.SelectionOutline) = (active, inactive, selected);
            (view.DoubleAllDicesPerkIndicator, view.IncreaseDirectDamagePerkIndicator) = (perks[0], perks[1]);
            (view.WoundedCanvasGroup, view.IsDeadCanvasGroup) = (wounded.Owner.Add<CanvasGroup>(), dead.Owner.Add<CanvasGroup>());
            view.IsDeadImage = dead;
            (view.DiceDropReciever, view.TamedCreatureDropReciever) = (card.Add<DiceDropReciever>(), card.Add<TamedCreatureDropReciever>());
            // Whoever asks for a choice hears the buttons itself.
            view.SelectableComponentUI = card.Add<SelectableComponentUI>(node => node.CanBeClicked = false);
            card.Add<CardFocusFrame>(it => it.Frame = focus);
        });
    }

    /// <summary>Signs in the upper left corner, of what makes attacks on this card stronger.</summary>
    static SceneObject[] BuildPerks(SceneObject parent)
    {
        const float size = 84, margin = 26;
        return [.. new[] { PerkType.DoubleAllDicesUsedForCreaturesWith10PlusHealth, PerkType.IncreaseDirectDamageBy2PerRevealedCreature2 }
            .Select((perk, index) =>
            {
                var sign = Ui.Picture(parent, $"Perk/{perk}");
                sign.Rect.Place(0, 1, margin, -margin - index * (size + 10), size, size);
                sign.Colour = Colours.Amber;
                return sign.Owner;
            })];
    }

    /// <summary>Makes what stands on the front before it is needed, since texts take their time.</summary>
    /// <returns>Whether there was anything to do.</returns>
    public bool PrepareFront()
    {
        if (_front != null || Card == null)
            return false;
        _front = CardFace.AddCreature(Avers, CardVisualData?.Face ?? CardFace.Creature.Summons);
        return true;
    }

    /// <summary>The place of the die that the creature holds, from which others fly and to which they come.</summary>
    public DiceOnBoard GetStolenDiceView() => StolenDice.GetDiceView();

    public void HideStolenDice()
    {
        _shownDice = null;
        _stolenDice?.Hide();
    }

    /// <summary>Made for the first thief only: most creatures never hold a die.</summary>
    DiceViewInUI StolenDice => _stolenDice ??= DiceViewInUI.Build(StolenDicePlace);

    void ShowStolenDice(Dice? dice)
    {
        if (dice == null)
            HideStolenDice();
        else if (_shownDice != dice)
            StolenDice.Initialize(_shownDice = dice);
    }

    void RemoveFront()
    {
        _front?.Face.Destroy();
        _front = null;
    }

    void TurnDown()
    {
        _flipSequence?.Kill();
        _flipSequence = null;
        Angle = 180;
        ShowSide(front: false);
    }

    /// <summary>Once for each time that the face is shown.</summary>
    void TurnUp()
    {
        const float edge = 100, firstHalf = 0.3f, secondHalf = 0.35f;
        PrepareFront();
        _flipSequence = new TweenSequence(this)
            .Append(Tween.Value(180, edge, firstHalf, angle => Angle = angle, this).Ease(Eases.InOutSine))
            .Call(() =>
            {
                ShowSide(front: true);
                if (_isAtLine)
                    FxSingleton_core.Instance.PlayFx("SOUND_CARD_TURN");
            })
            .Append(Tween.Value(edge, 0, secondHalf, angle => Angle = angle, this).Ease(Eases.OutBack));
    }

    float Angle { set => Transform.LocalEuler = new Vector3(0, value, 0); }

    void ShowSide(bool front)
    {
        Avers.SetActive(front);
        _perkSigns.SetActive(front);
        Back.SetActive(!front);
        Firelight?.Hidden = !front;
    }

    void ScalePicture(float scale)
    {
        if (_front == null)
            return;
        var picture = _front.Picture.Transform;
        Tweens.Kill(picture);
        Tween.To(() => picture.LocalScale, value => picture.LocalScale = value, new Vector3(scale), AnimationConsts.CardHoverDuration, picture);
    }
}
