using System.Numerics;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>A die of an adventurer in the party's panel.</summary>
public sealed class DiceViewInUI : DropableObject<DiceDropReciever, Dice>
{
    DiceOnBoard _diceObject = null!;
    bool _isActivationEffectNegative, _isPulled;

    public event DiceClickedAction? EventDiceClicked;
    public event DiceBeginDragAction? EventDiceBeginDrag;

    public Dice Dice { get; private set; } = null!;

    /// <summary>Whether to choose it is a loss. Such a die can only be clicked.</summary>
    public bool IsActivationEffectNegative { get => _isActivationEffectNegative; set => Set(ref _isActivationEffectNegative, value); }

    protected override Dice GetDroppedObject => Dice;
    protected override bool CanBeDragged => base.CanBeDragged && !_isActivationEffectNegative;
    protected override DiceOnBoardTemplate Place => _diceObject;
    protected override DieView? Mesh => _diceObject.GetDiceView();
    protected override Vector4 GlowColour => _isActivationEffectNegative ? Colours.Blood : base.GlowColour;

    public static DiceViewInUI Build(SceneObject place) =>
        place.Add<DiceViewInUI>(it => it._diceObject = DiceOnBoard.Build(it.BuildStand(place)));

    public void Initialize(Dice dice)
    {
        Dice = dice;
        _diceObject.Setup(dice);
        _diceObject.Rest();
        Refresh();
    }

    public override void Refresh()
    {
        _diceObject.Refresh();
        base.Refresh();
    }

    public DiceOnBoard GetDiceView() => _diceObject;
    public void Hide() => _diceObject.Hide();
    public void OnClicked(Dice dice) => EventDiceClicked?.Invoke(dice);

    /// <summary>Whoever pulls at a die that isn't offered now has chosen it all the same.</summary>
    public override void OnBeginDrag(PointerEvent pointer)
    {
        if (CanBeDragged || _isActivationEffectNegative)
            base.OnBeginDrag(pointer);
        else if (pointer.Button == MouseButton.Left)
        {
            _isPulled = true;
            OnClicked(Dice);
        }
    }

    /// <summary>Then it follows as soon as it is marked.</summary>
    public override void OnDrag(PointerEvent pointer)
    {
        if (_isPulled && IsSelected)
        {
            _isPulled = false;
            base.OnBeginDrag(pointer);
        }
        base.OnDrag(pointer);
    }

    public override void OnEndDrag(PointerEvent pointer)
    {
        _isPulled = false;
        base.OnEndDrag(pointer);
    }

    protected override void OnBeginDrag() => EventDiceBeginDrag?.Invoke(Dice);
    protected override void OnCreated() => _diceObject.EventDiceClicked += OnClicked;
    protected override void OnDestroyed() => _diceObject.EventDiceClicked -= OnClicked;

    protected override void OnDisabled()
    {
        base.OnDisabled();
        // A die that has left for a target is seen again when it comes back to the panel.
        if (_diceObject.Dice != null)
            _diceObject.Show();
    }
}
