using System.Numerics;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Lets a solid thing be clicked by mouse, finger or the gamepad's cursor. Whoever drags it doesn't click.</summary>
public sealed class Clickable3D : Component, IPointerEnter, IPointerExit, IPointerClick
{
    /// <summary>Pixels of a window 720 pixels high.</summary>
    const float dragMaxIgnore = 5, ReferenceHeight = 720;

    public delegate void OnPointerEnteredDelegate(Clickable3D clickable);
    public delegate void OnClickDelegate(Clickable3D clickable);
    public delegate void OnSelectedDelegate(Clickable3D clickable, bool isSelected);

    public event OnPointerEnteredDelegate? OnPointerEntered;
    public event OnPointerEnteredDelegate? OnPointerExited;
    public event OnSelectedDelegate? OnSelectedValueChanged;
    public event OnClickDelegate? OnClicked;

    /// <summary>Whether clicks select it. They are told in any case.</summary>
    public bool Interactable { get; private set; } = true;
    public bool IsSelected { get; private set; }
    public bool IsPointerOver { get; private set; }

    /// <summary>Whether a hand that slips still clicks. For things on a board that nobody can drag.</summary>
    public bool ForgivesSlips { get; set; }

    static bool IsGamepadInUse => RewiredMovraInputManager.IsInputManagerInstanceActive
        && RewiredMovraInputManager.Instance.CurrentControllType == ControllType.CONTROLLER;

    public void SetInteractable(bool interactable) => Interactable = interactable;

    public void SetIsSelected(bool value, bool raiseEvent)
    {
        if (!Interactable)
            return;
        IsSelected = value;
        if (raiseEvent)
            OnSelectedValueChanged?.Invoke(this, value);
    }

    public void PerformClick()
    {
        OnClicked?.Invoke(this);
        SetIsSelected(!IsSelected, raiseEvent: true);
    }

    public void OnGamepadCursorEnter()
    {
        if (IsGamepadInUse)
            Enter();
    }

    public void OnGamepadCursorExit() => Exit();

    public void OnPointerEnter(PointerEvent pointer)
    {
        if (!IsGamepadInUse)
            Enter();
    }

    public void OnPointerExit(PointerEvent pointer) => Exit();

    /// <summary>What can be dragged is clicked whenever it wasn't: else a hand that trembles a little would do neither.</summary>
    public void OnPointerClick(PointerEvent pointer)
    {
        var isStill = ForgivesSlips || pointer.Dragged != null ? !pointer.IsDragging
            : Vector2.Distance(pointer.PressPosition, pointer.Position) <= dragMaxIgnore * Devices.Graphics.Size.Height / ReferenceHeight;
        if (pointer.Button == MouseButton.Left && isStill)
            PerformClick();
    }

    /// <summary>Nobody tells that the pointer has left what is gone.</summary>
    protected override void OnDisabled()
    {
        if (IsPointerOver)
            Exit();
    }

    void Enter()
    {
        IsPointerOver = true;
        OnPointerEntered?.Invoke(this);
    }

    void Exit()
    {
        IsPointerOver = false;
        OnPointerExited?.Invoke(this);
    }
}
