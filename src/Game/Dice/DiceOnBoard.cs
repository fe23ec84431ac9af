using System.Numerics;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>A place for a die of an adventurer.</summary>
public class DiceOnBoard : DiceOnBoardTemplate
{
    DiceView _dice6 = null!, _dice8 = null!;
    int _lastValue;

    public event DiceClickedAction? EventDiceClicked;

    public Dice? Dice { get; private set; }
    public bool IsDice6 => Dice?.MaxValue == 6;
    public bool IsDice8 => Dice?.MaxValue == 8;

    protected override Quaternion CurrentDiceRotation => GetDiceView()?.DiceRotation ?? Quaternion.Identity;

    public static DiceOnBoard Build(SceneObject place) => Build<DiceOnBoard>(place, (it, container) =>
        (it._dice6, it._dice8) = (DiceView.Build(DieShape.SixSided, container), DiceView.Build(DieShape.EightSided, container)));

    /// <summary>The mesh in use.</summary>
    public DiceView? GetDiceView()
    {
        if (Dice == null)
            return null;
        if (IsDice6)
            return _dice6;
        if (IsDice8)
            return _dice8;
        DebugLogger_core.LogError("Missing case. New type of dice");
        return null;
    }

    public void Setup(Dice dice)
    {
        Dice = dice;
        GetDiceView()?.Setup(dice);
        _dice6.SetActive(IsDice6);
        _dice8.SetActive(IsDice8);
        SwitchLight(IsDice6 || IsDice8);
        FitToRoom(DieShape.For(dice.MaxValue).Width);
        Refresh();
    }

    public void Refresh()
    {
        if (Dice == null)
            SwitchLight(false);
        else if (Dice.Value != _lastValue)
        {
            _lastValue = Dice.Value;
            SwitchLight(true);
            GetDiceView()?.Refresh();
        }
    }

    public void Show(bool withSoftLightning = false)
    {
        if (withSoftLightning)
            FadeLightIn();
        else
            SwitchLight(true);
        GetDiceView()?.SetActive(true);
        Rest();
    }

    public void Hide()
    {
        _dice6.SetActive(false);
        _dice8.SetActive(false);
        SwitchLight(false);
    }

    protected override void OnClicked()
    {
        if (Dice != null)
            EventDiceClicked?.Invoke(Dice);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        if (Dice == null)
            Hide();
    }
}
