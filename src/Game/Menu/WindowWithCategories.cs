using Movra.ControllersAndViews;
using Movra.Game.View;
using Movra.Runtime;

namespace Movra.Game;

/// <summary>A tab and what it opens.</summary>
public readonly record struct ToggleContentPair(Toggle toggleObject, SceneObject contentParent);

/// <summary>A window whose contents are split into tabs. It always opens at the first.</summary>
public abstract class WindowWithCategories : MainMenuWindowTemplate
{
    const float CATEGORY_CHANGE_ANIMATION_TIME = AnimationsConsts_core.MainMenuWindowFadeAnimationDuration;

    public List<ToggleContentPair> settingsCategories { get; } = [];

    /// <summary>What shows which tab is open.</summary>
    public List<IRefreshableView> refreshableViews { get; } = [];

    protected virtual void OnNewCategoryWillBeShown(Toggle toggle) { }

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (var (toggle, _) in settingsCategories)
            toggle.ValueChanged.Add(_ => OnCategoryToggleChange(toggle));
        ToggleWithoutAnimation(settingsCategories[0].toggleObject);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        _cameraService?.CurrentWorldPosition = WorldPositionType.MenuSecondary;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        ToggleWithoutAnimation(settingsCategories[0].toggleObject);
    }

    protected virtual void ToggleWithoutAnimation(Toggle chosen)
    {
        KillAllFadeAnimations();
        foreach (var (toggle, content) in settingsCategories)
        {
            toggle.SetIsOnWithoutNotify(toggle == chosen);
            content.Get<CanvasGroup>()!.Alpha = toggle == chosen ? 1 : 0;
            content.SetActive(toggle == chosen);
        }
        RefreshViews(animated: false);
    }

    /// <summary>What is shown fades out, then what was chosen fades in. Somebody who changes their mind meanwhile gets the last choice.</summary>
    protected virtual void OnCategoryToggleChange(Toggle toggle)
    {
        if (!toggle.IsOn || !Owner.ActiveInHierarchy)
            return;
        RefreshViews(animated: true);
        KillAllFadeAnimations();
        HideCurrentCategory(() =>
        {
            OnNewCategoryWillBeShown(toggle);
            ShowSelectedCategory(toggle);
        });
    }

    void RefreshViews(bool animated) => refreshableViews.ForEach(view => view.Refresh(animated));

    void KillAllFadeAnimations()
    {
        foreach (var (_, content) in settingsCategories)
            Tweens.Kill(content.Get<CanvasGroup>()!);
    }

    void HideCurrentCategory(Action onHidden)
    {
        var shown = settingsCategories.Find(pair => pair.contentParent.ActiveInHierarchy).contentParent;
        if (shown == null)
        {
            onHidden();
            return;
        }
        shown.Get<CanvasGroup>()!.FadeTo(0, CATEGORY_CHANGE_ANIMATION_TIME).Ease(Eases.OutSine).OnComplete(() =>
        {
            shown.SetActive(false);
            onHidden();
        });
    }

    void ShowSelectedCategory(Toggle toggle)
    {
        var content = settingsCategories.Find(pair => pair.toggleObject == toggle).contentParent;
        content.SetActive(true);
        content.Get<CanvasGroup>()!.FadeTo(1, CATEGORY_CHANGE_ANIMATION_TIME).Ease(Eases.OutSine);
    }
}
