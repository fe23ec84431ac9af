using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>A place where the focus of gamepad and keyboard can stand, with its neighbours in four directions.</summary>
/// <remarks>A node is enabled exactly while it has the focus, and only then hears what the player does.</remarks>
public abstract class SelectableComponent : Component
{
    const int MostSteps = 30;

    public delegate void SelectableComponentEventHandler();
    public delegate void SelectableComponentInfoEventHandler(SelectableComponent left, SelectableComponent entered);
    public delegate void SelectableComponentClickEventHandler(bool autoClick);

    int _clickedIn = -1;
    bool silentEnter;

    /// <summary>Also what hasn't been seen yet doesn't have the focus.</summary>
    protected SelectableComponent() => Enabled = false;

    public event SelectableComponentEventHandler? OnEnter;

    /// <summary>May be raised twice for one move.</summary>
    public event SelectableComponentEventHandler? OnExit;

    /// <summary>Raised after a direction moved the focus away from here.</summary>
    public event SelectableComponentInfoEventHandler? OnExitInfo;

    /// <summary>Raised with true when entering clicked the node, and with false when the player confirmed it.</summary>
    public event SelectableComponentClickEventHandler? OnClicked;

    public SelectableComponent? SelectableUp { get; set; }
    public SelectableComponent? SelectableDown { get; set; }
    public SelectableComponent? SelectableLeft { get; set; }
    public SelectableComponent? SelectableRight { get; set; }

    public SelectableComponentGraphics? selectableComponentGraphics { get; set; }
    public List<SelectableComponentGraphics> additionalSelectableComponentGraphics { get; set; } = [];

    /// <summary>Entering the node also clicks it.</summary>
    public bool clickOnEnter { get; set; }

    /// <summary>A container never chooses the node by itself, and never goes on from it.</summary>
    public bool IgnoreOnAutomaticTransitions { get; set; }

    public bool interactableWhenOnKeyboard { get; set; } = true;

    /// <summary>Whether confirming the node does anything. Nodes of the board say no: there the state of the game does the click.</summary>
    public bool CanBeClicked { get; set; } = true;

    public bool Selected { get; set; }

    /// <summary>Two clicks in one frame act once.</summary>
    protected bool canClick => Time.Frame > _clickedIn;

    /// <summary>Only what has the focus obeys, whatever is enabled.</summary>
    protected virtual bool HearsInput => Selected;

    public SelectableComponent? GetSelectableInDirection(NavigationDirection direction)
    {
        var neighbour = direction switch
        {
            NavigationDirection.UP => SelectableUp,
            NavigationDirection.DOWN => SelectableDown,
            NavigationDirection.LEFT => SelectableLeft,
            NavigationDirection.RIGHT => SelectableRight,
            _ => null,
        };
        return neighbour.Exists() ? neighbour : null;
    }

    /// <summary>Whether the node does something by itself when the player pushes in a direction.</summary>
    public virtual bool TakesDirection(NavigationDirection direction) => GetSelectableInDirection(direction) != null;

    public void SetSelectableInDirection(NavigationDirection direction, SelectableComponent? selectableComponent)
    {
        switch (direction)
        {
            case NavigationDirection.UP: SelectableUp = selectableComponent; break;
            case NavigationDirection.DOWN: SelectableDown = selectableComponent; break;
            case NavigationDirection.LEFT: SelectableLeft = selectableComponent; break;
            case NavigationDirection.RIGHT: SelectableRight = selectableComponent; break;
        }
    }

    /// <summary>Gives the focus to this node or to the first one after it that can have it; false when there is none.</summary>
    public virtual bool Enter(NavigationDirection fromDirection, bool animating)
    {
        var target = FindTarget(fromDirection);
        target?.proceedEnter(animating);
        return target != null;
    }

    /// <summary>Gives the focus without showing it: the first press only wakes the node.</summary>
    public virtual bool SilentEnter(NavigationDirection fromDirection, bool animating)
    {
        var target = FindTarget(fromDirection);
        target?.proceedSilentEnter(animating);
        return target != null;
    }

    public bool CanEnter(NavigationDirection fromDirection) => FindTarget(fromDirection) != null;

    public virtual void Exit(bool animating)
    {
        (Selected, Enabled) = (false, false);
        hideSelectableGraphics();
        onExit();
    }

    public virtual SelectableComponent? GetFirstActiveSelectable(NavigationDirection direction, ref int iterationCounter)
    {
        iterationCounter++;
        if (IsActive())
            return this;
        return iterationCounter > MostSteps ? null
            : GetSelectableInDirection(direction)?.GetFirstActiveSelectable(direction, ref iterationCounter);
    }

    /// <summary>Whether the node can have the focus now.</summary>
    public abstract bool IsActive();

    public virtual void OnDirectionSelected(NavigationDirection direction)
    {
        if (!interactableWhenOnKeyboard && Manager.CurrentControllType == ControllType.KEYBOARD)
            return;
        if (silentEnter)
        {
            exitSilentEnterMode();
            return;
        }
        if (GetSelectableInDirection(direction) is not { } neighbour || !neighbour.Enter(direction, true))
            return;
        // The way may have led back here.
        if (Manager.CurrentSelectedComponent == this)
            return;
        Exit(true);
        OnExitInfo?.Invoke(this, neighbour);
    }

    protected static RewiredMovraInputManager Manager => RewiredMovraInputManager.Instance;

    protected override void OnCreated()
    {
        if (Selected)
        {
            proceedEnter(true);
            return;
        }
        hideSelectableGraphics();
    }

    protected override void OnEnabled()
    {
        Manager.OnButtonDown += HearButton;
        Manager.OnDirectionSelected += HearDirection;
        Manager.OnTooltipsToggleValueChanged += HearTooltips;
        _clickedIn = -1;
        // Its window was closed with the focus in it and has come back.
        if (Manager.CurrentSelectedComponent == this && !silentEnter && Manager.ShouldShowSelection)
            showSelectableGraphcis();
    }

    protected override void OnDisabled() => removeListeners();

    /// <summary>Does what a click of the node does.</summary>
    protected abstract void onConfirmClicked(bool autoClick);

    protected virtual void onTooltipValueChanged(bool value) { }

    protected virtual void onButtonDown(ActionType buttonType, int controllerId)
    {
        if (silentEnter)
            exitSilentEnterMode();
        else if (buttonType == ActionType.Confirm && CanBeClicked)
            onConfirmClicked(false);
    }

    /// <summary>To be called by whoever has acted on a click.</summary>
    protected virtual void onClick(bool autoClick)
    {
        if (!Owner.ActiveInHierarchy)
            return;
        _clickedIn = Time.Frame;
        OnClicked?.Invoke(autoClick);
    }

    protected virtual void proceedEnter(bool animating)
    {
        silentEnter = false;
        (Selected, Enabled) = (true, true);
        if (Manager.ShouldShowSelection)
            showSelectableGraphcis();
        Manager.SetCurrentSelected(this);
        if (Selected)
            FinishEntering();
    }

    protected virtual void proceedSilentEnter(bool animating)
    {
        (Selected, Enabled, silentEnter) = (true, true, true);
        Manager.SetCurrentSelected(this);
    }

    protected virtual void onEnter() => OnEnter?.Invoke();
    protected virtual void onExit() => OnExit?.Invoke();

    protected virtual void showSelectableGraphcis()
    {
        selectableComponentGraphics?.Show(true);
        foreach (var graphics in additionalSelectableComponentGraphics)
            graphics?.Show(true);
    }

    protected virtual void hideSelectableGraphics()
    {
        selectableComponentGraphics?.Hide();
        foreach (var graphics in additionalSelectableComponentGraphics)
            graphics?.Hide();
    }

    SelectableComponent? FindTarget(NavigationDirection direction)
    {
        var steps = 0;
        return GetFirstActiveSelectable(direction, ref steps);
    }

    void exitSilentEnterMode()
    {
        silentEnter = false;
        FinishEntering();
    }

    /// <summary>The click may lead the focus on.</summary>
    void FinishEntering()
    {
        if (clickOnEnter && CanBeClicked)
            onConfirmClicked(true);
        if (Selected)
            onEnter();
    }

    void HearButton(ActionType buttonType, int controllerId)
    {
        if (HearsInput)
            onButtonDown(buttonType, controllerId);
    }

    void HearDirection(NavigationDirection direction)
    {
        if (HearsInput && !LoadingPopUpWindow_core.IsAnyInstanceVisible)
            OnDirectionSelected(direction);
    }

    void HearTooltips(bool value)
    {
        if (HearsInput)
            onTooltipValueChanged(value);
    }

    void removeListeners()
    {
        if (!RewiredMovraInputManager.IsInputManagerInstanceActive)
            return;
        Manager.OnButtonDown -= HearButton;
        Manager.OnDirectionSelected -= HearDirection;
        Manager.OnTooltipsToggleValueChanged -= HearTooltips;
    }
}
