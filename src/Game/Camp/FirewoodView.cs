using System.Collections;
using Movra.ControllersAndViews.AnimationSequence;
using Movra.ControllersAndViews.AnimationSequence.ASEDefinitionsV1;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>The level of the fire as logs, and an eye for each card of the line that it reveals.</summary>
public sealed partial class FirewoodView : Component
{
    /// <summary>What the bar shows without wood, and what each log and each card that comes to light add.</summary>
    const float position0 = 0.123f, progressDelta = 0.04181f;
    const float ANIMATION_DURATION = 0.8f;
    const float TimeBeforeChange = 0.5f, TimeAfterChange = 1.3f;

    FirewoodBar _progressBar = null!;
    Label _text = null!, _perksModifier = null!;
    SceneObject _perksIndicator = null!;
    readonly List<SceneObject> _rangeIndicators = [];
    readonly List<RectTransform> _eyes = [];

    IFirewood? _firewood;
    int _level, _range, _rangeModifiers;
    Tween? _tweener;

    /// <summary>Another level is shown: at once, or on the way there.</summary>
    public event Action<int, bool>? EventLevelShown;

    /// <summary>Before the logs that bring another card to light.</summary>
    internal IReadOnlyList<RectTransform> Eyes => _eyes;

    public void Initialize(IFirewood firewood)
    {
        Deinitialize();
        _firewood = firewood;
        firewood.EventFirewoodChanged += OnFirewoodChanged;
        firewood.EventPerkModifiedAction += OnPerkModified;
        ShowPresent(withAnimation: false);
    }

    public void Deinitialize()
    {
        if (_firewood == null)
            return;
        _firewood.EventFirewoodChanged -= OnFirewoodChanged;
        _firewood.EventPerkModifiedAction -= OnPerkModified;
    }

    public void Set(int level, int range, int rangeModifiers, bool withAnimation)
    {
        (_level, _range, _rangeModifiers) = (level, range, rangeModifiers);
        Refresh(withAnimation);
    }

    /// <summary>Shows how the fire was before its last change, then lets it change.</summary>
    public IAnimationSequenceElement_core ChangeFireAnimation(IFirewood firewood, int difference) =>
        ASECreator_core.Create(() => ChangeFire(firewood, difference))!;

    internal IEnumerator ChangeFire(IFirewood firewood, int difference)
    {
        var before = firewood.Level - difference;
        var perks = firewood.RangeModifiers - ReachOfEmbers(firewood.Level);
        Set(before, Firewood.CalculateBasicRange(before), perks + ReachOfEmbers(before), withAnimation: false);
        yield return Wait.Seconds(TimeBeforeChange);
        Set(firewood.Level, firewood.Range, firewood.RangeModifiers, withAnimation: true);
        yield return Wait.Seconds(TimeAfterChange);
    }

    protected override void OnDestroyed() => Deinitialize();

    void OnFirewoodChanged(int valueBefore, int valueAfter) => ShowPresent(withAnimation: true);
    void OnPerkModified(PerkType perk) => ShowPresent(withAnimation: true);

    void ShowPresent(bool withAnimation) => Set(_firewood!.Level, _firewood.Range, _firewood.RangeModifiers, withAnimation);

    void Refresh(bool withAnimation)
    {
        _text.Text = $"{_level}";
        foreach (var (i, indicator) in _rangeIndicators.Index())
            indicator.SetActive(i < _range);
        ShowPerks();
        MoveBar(position0 + (_level + Firewood.CalculateBasicRange(_level)) * progressDelta, withAnimation);
        EventLevelShown?.Invoke(_level, withAnimation);
    }

    void ShowPerks()
    {
        var ofPerks = _rangeModifiers - ReachOfEmbers(_level);
        _perksIndicator.SetActive(ofPerks != 0);
        if (ofPerks != 0)
            (_perksModifier.Text, _perksModifier.Colour) =
                ($"{ofPerks:+0;−0}", ofPerks > 0 ? ColorsHelper.UpgradedColor : ColorsHelper.DowngradedColor);
    }

    /// <summary>Even embers reveal a card. No perk is behind that.</summary>
    static int ReachOfEmbers(int level) => Firewood.CalculateBasicRange(level) == 0 ? 1 : 0;

    void MoveBar(float target, bool withAnimation)
    {
        _tweener?.Kill();
        if (_progressBar.FillAmount.IsAlmostEqual(target))
            return;
        if (withAnimation)
            _tweener = Tween.To(() => _progressBar.FillAmount, amount => _progressBar.FillAmount = amount,
                target, ANIMATION_DURATION, this);
        else
            _progressBar.FillAmount = target;
    }
}
