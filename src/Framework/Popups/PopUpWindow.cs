using System.Collections;
using System.Numerics;
using Movra.Logic;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>
/// Base of all windows that lie over everything else until they are answered. Confirm, Cancel, a click beside the window and the gamepad's
/// Back all close it in the same way.
/// </summary>
public abstract class PopUpWindow : Component
{
    public const string pathToPopUpPrefabs = "Prefabs/UI Prefabs/Menu/Popups Prefabs/";

    public const string DefaultConfirmLocalizationKey = "Core_OK", DefaultCancelLocalizationKey = "Core_Cancel",
        DefaultDeleteLocalizationKey = "Core_Remove", DefaultBackLocalizationKey = "Core_Back", DefaultPlayLocalizationKey = "Core_Play",
        DefaultContinueLocalizationKey = "Core_Continue";

    const string CanvasTemplate = pathToPopUpPrefabs + "Pop Up Canvas", SafeAreaName = "Safe Area";
    const float AnimationTime = AnimationsConsts_core.QuickFadeAnimationDuration;

    public delegate void OnCloseWindowWithConfirmOptionHandler(bool confirmed);
    public delegate void OnCloseWindowOptionHandler();

    protected static readonly Vector2 defaultAnchorPosition = new(0.5f), defaultPivot = new(0.5f);

    static readonly List<PopUpWindow> allPopupInstances = [];
    static SceneObject? popUpCanvas;

    protected CanvasGroup popUpCanvasGroup = null!;
    bool proceedingShowAnimation, silenceOnce;
    int frameOfOpening;

    /// <summary>Answered with true by Confirm and with false by Cancel. Every closing forgets the listeners, like those of <see cref="OnClose"/>.</summary>
    public event OnCloseWindowWithConfirmOptionHandler? OnCloseWindowWithConfirmOption;
    public event OnCloseWindowOptionHandler? OnClose;

    public Transform? mainWindowTransform { get; set; }
    public Label? TitleLabel { get; set; }
    public Label? MessageLabel { get; set; }
    public SceneObject? TitleContainer { get; set; }
    public Button? CancelButton { get; set; }
    public Button? ConfirmButton { get; set; }
    public UIOnClickEventDetector? bakcgroundClickDetector { get; set; }
    public SceneObject? background { get; set; }
    public bool InterpretBackgroundClickAsCancel { get; set; } = true;

    /// <summary>Neither opening nor closing is heard; the buttons are, instead.</summary>
    public bool silencePopUp { get; set; }
    public bool respectSafeArea { get; set; } = true;
    public Vector3 initialScale { get; set; } = new(0.1f);

    /// <summary>Shown, or still closing.</summary>
    public bool IsVisbile { get; set; }
    public bool IsClosing { get; private set; }
    public bool ProceedingHideAnimation { get; private set; }

    /// <summary>What had the focus before; it gets it back when the window closes.</summary>
    public SelectableComponent? LastSelected { get; protected set; }

    protected bool IsInFront => !allPopupInstances.Exists(other => other.IsVisbile && other.Transform.SiblingIndex > Transform.SiblingIndex);

    static Vector2 ReferenceResolution => popUpCanvas!.Get<CanvasScaler>()?.ReferenceResolution ?? default;

    public static void InstantiatePopUpCanvas()
    {
        if (popUpCanvas.Exists())
            return;
        popUpCanvas = Templates.Create(CanvasTemplate) ?? throw new InvalidOperationException($"There is no template \"{CanvasTemplate}\"");
        popUpCanvas.Persist();
    }

    public static bool IsAnyPopupInstanceVisible() => GetFirstActivePopupInstance() != null;

    public static PopUpWindow? GetFirstActivePopupInstance(IReadOnlyCollection<PopUpWindow>? exceptions = null) =>
        allPopupInstances.Find(popUp => popUp.Exists() && popUp.IsVisbile && exceptions?.Contains(popUp) != true);

    /// <summary>The one that lies over all others; it does so until it has closed.</summary>
    public static PopUpWindow? GetPopupInstanceInFront() => allPopupInstances.Find(popUp => popUp.Exists() && popUp.IsVisbile && popUp.IsInFront);

    /// <summary>For what comes about meanwhile and leaves nothing to answer.</summary>
    public static void CancelAll()
    {
        foreach (var popUp in allPopupInstances.FindAll(popUp => popUp.Exists() && popUp.IsVisbile))
        {
            popUp.OnCancelButtonClicked();
            popUp.CancelWaiting();
        }
    }

    /// <summary>The next opening is not heard.</summary>
    public void SilenceOnce() => silenceOnce = true;

    public virtual void Close()
    {
        if (!IsVisbile)
            return;
        (proceedingShowAnimation, IsClosing) = (false, true);
        (OnCloseWindowWithConfirmOption, OnClose) = (null, null);
        GiveFocusBack();
        Run(closeWindowAnimation());
    }

    public virtual void OnCancelButtonClicked() => Answer(confirmed: false);

    public virtual void OnConfirmButtonClicked() => Answer(confirmed: true);

    /// <summary>Leaves what is open in the window, or else cancels it.</summary>
    public void GoBack()
    {
        if (Owner.GetAllInChildren<Dropdown>().Find(dropdown => dropdown.TakesKeys) is { } open)
            open.Hide();
        else
            OnCancelButtonClicked();
    }

    /// <summary>For gamepad and keyboard, when the button on which they stood is gone.</summary>
    internal void TakeFocus() => SelectDefaultSelectable();

    public virtual void OnBackgroundClicked(SceneObject clicked)
    {
        if (InterpretBackgroundClickAsCancel)
            OnCancelButtonClicked();
    }

    protected abstract void OnInstanceAwake();
    protected abstract void OnInstanceDestroy();
    protected virtual void OnShowAnimationEnded() { }
    protected virtual void onStartedClosing() { }

    /// <summary>It is closed and can be shown again.</summary>
    protected virtual void OnHidden() { }

    /// <summary>For windows that would ask something else next.</summary>
    protected virtual void CancelWaiting() { }

    /// <summary>Without the focus in the window, keys would press what lies behind it.</summary>
    protected virtual void SelectDefaultSelectable()
    {
        if (CancelButton?.Owner.Get<SelectableComponent>()?.Enter(NavigationDirection.RIGHT, true) != true)
            ConfirmButton?.Owner.Get<SelectableComponent>()?.Enter(NavigationDirection.RIGHT, true);
    }

    protected virtual void onControllerButtonDown(ActionType button, int controllerId)
    {
        // Escape may have opened it: the same press doesn't answer it.
        if (button == ActionType.Back && IsVisbile && !IsClosing && IsInFront && Time.Frame > frameOfOpening)
            GoBack();
    }

    protected void showWindow(Vector2 anchoredPosition)
    {
        if (IsVisbile && !IsClosing)
            return;
        if (IsClosing)
        {
            (ProceedingHideAnimation, IsClosing, proceedingShowAnimation) = (false, false, false);
            Owner.SetActive(false);
        }
        frameOfOpening = Time.Frame;
        LastSelected = RewiredMovraInputManager.Instance.CurrentSelectedComponent;
        Owner.SetActive(true);
        Transform.SetAsLastSibling();
        // Whoever was writing needs the keys for the answer.
        EventSystem.Select(null);
        Run(showWindowAnimation(anchoredPosition));
        SelectDefaultSelectable();
    }

    protected override void OnCreated()
    {
        popUpCanvasGroup = Owner.GetOrAdd<CanvasGroup>();
        (popUpCanvasGroup.Alpha, popUpCanvasGroup.Interactable, popUpCanvasGroup.BlocksPointer) = (0, false, false);
        InstantiatePopUpCanvas();
        var place = respectSafeArea ? popUpCanvas!.Find(SafeAreaName)?.Transform ?? popUpCanvas.Transform : popUpCanvas!.Transform;
        Transform.SetParent(place, keepWorld: false);
        OnInstanceAwake();
        if (!silencePopUp)
            foreach (var button in (ReadOnlySpan<Button?>)[ConfirmButton, CancelButton])
                if (button?.Owner.Get<PlaySoundOnClick>() is { } sound)
                    sound.Enabled = false;
        if (allPopupInstances.Contains(this))
            return;
        DebugLogger_core.Log($"Registered popup instance: {Owner.Name}");
        allPopupInstances.Add(this);
    }

    protected override void OnStarted()
    {
        CancelButton?.Clicked.Add(() => OnCancelButtonClicked());
        ConfirmButton?.Clicked.Add(() => OnConfirmButtonClicked());
        // Like the buttons, this waits until the window stands: a double click that opens it must not close it again.
        if (bakcgroundClickDetector != null)
            bakcgroundClickDetector.OnClick += clicked =>
            {
                if (popUpCanvasGroup.Interactable)
                    OnBackgroundClicked(clicked);
            };
    }

    protected override void OnEnabled() => RewiredMovraInputManager.Instance.OnButtonDown += onControllerButtonDown;

    protected override void OnDisabled()
    {
        if (RewiredMovraInputManager.IsInputManagerInstanceActive)
            RewiredMovraInputManager.Instance.OnButtonDown -= onControllerButtonDown;
    }

    /// <summary>The game may ask for something behind the window, and lead the focus there. It goes there after the answer.</summary>
    protected override void OnUpdate()
    {
        var focused = RewiredMovraInputManager.Instance.CurrentSelectedComponent;
        if (!IsVisbile || IsClosing || !IsInFront || focused != null && Owner.Contains(focused.Owner))
            return;
        LastSelected = focused ?? LastSelected;
        SelectDefaultSelectable();
    }

    protected override void OnDestroyed()
    {
        allPopupInstances.Remove(this);
        OnInstanceDestroy();
    }

    void Answer(bool confirmed)
    {
        if (IsClosing)
            return;
        try
        {
            OnCloseWindowWithConfirmOption?.Invoke(confirmed);
            OnClose?.Invoke();
        }
        finally
        {
            // Whatever fails there, the player can go on.
            Close();
        }
    }

    void GiveFocusBack()
    {
        var before = LastSelected;
        LastSelected = null; // the window outlives the scene
        // What lies above took the focus from here, where it can't return to.
        foreach (var popUp in allPopupInstances)
            if (popUp.LastSelected is { } node && node.Exists() && Owner.Contains(node.Owner))
                popUp.LastSelected = before;
        Focus.GiveBack(Owner, before);
    }

    IEnumerator showWindowAnimation(Vector2 anchoredPosition)
    {
        if (proceedingShowAnimation)
            yield break;
        proceedingShowAnimation = true;
        if (!silencePopUp && !silenceOnce)
            FxSingleton_core.Instance.PlayFx("SOUND_POPUP_SHOW");
        if (mainWindowTransform is RectTransform panel)
            panel.AnchoredPosition = (anchoredPosition - defaultAnchorPosition) * ReferenceResolution;
        (silenceOnce, IsVisbile, popUpCanvasGroup.BlocksPointer) = (false, true, true);
        Scale(initialScale, Vector3.One, Eases.OutBack);
        yield return popUpCanvasGroup.FadeWindowTo(1, AnimationTime);
        yield return Wait.EndOfFrame;
        // It may have been closed meanwhile.
        if (!proceedingShowAnimation)
            yield break;
        (popUpCanvasGroup.Alpha, popUpCanvasGroup.Interactable, proceedingShowAnimation) = (1, true, false);
        OnShowAnimationEnded();
    }

    IEnumerator closeWindowAnimation()
    {
        if (ProceedingHideAnimation)
            yield break;
        onStartedClosing();
        ProceedingHideAnimation = true;
        if (!silencePopUp)
            FxSingleton_core.Instance.PlayFx("SOUND_POPUP_HIDE");
        popUpCanvasGroup.Interactable = false;
        Scale(Vector3.One, initialScale, Eases.InBack);
        yield return popUpCanvasGroup.FadeWindowTo(0, AnimationTime);
        yield return Wait.EndOfFrame;
        (popUpCanvasGroup.BlocksPointer, popUpCanvasGroup.Alpha) = (false, 0);
        (IsVisbile, ProceedingHideAnimation) = (false, false);
        Owner.SetActive(false);
        IsClosing = false;
        OnHidden();
    }

    void Scale(Vector3 from, Vector3 to, Ease ease)
    {
        if (mainWindowTransform is not { } panel)
            return;
        Tweens.Kill(panel);
        panel.LocalScale = from;
        Tween.To(() => panel.LocalScale, scale => panel.LocalScale = scale, to, AnimationTime, panel).Ease(ease).Real = true;
    }
}

/// <summary>A pop-up of which there is one, made from its template when it is first needed.</summary>
public abstract class PopUpWindow<T> : PopUpWindow where T : PopUpWindow<T>
{
    protected static T? instance;

    /// <summary>Whether it exists, without making it.</summary>
    public static bool IsAnyInstanceLive => instance.Exists();

    protected static T? CreateOnce(string template)
    {
        if (!instance.Exists())
            Templates.Create(pathToPopUpPrefabs + template);
        return instance;
    }

    protected override void OnInstanceAwake()
    {
        if (instance.Exists() && instance != this)
            Owner.Destroy();
        else
            instance = (T)this;
    }

    protected override void OnInstanceDestroy()
    {
        if (instance == this)
            instance = null;
    }
}
