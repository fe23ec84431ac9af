using System.Numerics;
using Movra.ControllersAndViews;
using Movra.ControllersAndViews.AnimationSequence;
using Movra.ControllersAndViews.AnimationSequence.AnimationSequenceDefinitionV1;
using Movra.ControllersAndViews.AnimationSequence.ASEDefinitionsV1;
using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

public sealed partial class AdventurerView
{
    public const float BASE_SECTION_HEIGHT = 125;
    const float ABILITY_SECTION_HEIGHT = 200;

    readonly Dictionary<AbilityCardId, AbilityCardDetailsView> _cardViews = [];
    AbilityCardVisualDataSet _abilityCardVisualDataSet = null!;
    float _previousHeight;
    bool _isOpen;

    /// <summary>Whether the entry is still growing or shrinking.</summary>
    public bool IsAnimatingSize { get; private set; }

    public void SetAbilityCardsActive(IViewsStateProvider provider)
    {
        foreach (var view in _cardViews.Values)
            view.ActiveState = provider.IsAbilityCardActive(view.AbilityCard);
    }

    public void PlayHealAnimation(AbilityCardId id) => _cardViews.GetValueOrDefault(id)?.PlayHealAnimation();

    /// <summary>Two cards of this adventurer trade places.</summary>
    public IAnimationSequenceElement_core GetSwapAnimation(AbilityCardId cardToActivate, AbilityCardId cardToDeactivate)
    {
        var (one, other) = (_cardViews[cardToActivate], _cardViews[cardToDeactivate]);
        if (one.Choice == CardChoiceType.Equip)
        {
            // Which of them is exhausted has changed already.
            one.Refresh();
            other.Refresh();
        }
        var (from, to) = (Transform.ToLocal(one.Transform.Position), Transform.ToLocal(other.Transform.Position));
        var sequence = new AnimationSequence_core(Move(one, from, to));
        sequence.AddAfterPreviousASEOnAnimationStart(Move(other, to, from));
        sequence.AddAfterPreviousASEOnFinished(new EmptyASE_core(), AnimationConsts.AfterSwapAbilityCardDelay);
        return sequence;

        // The panel follows the camera, so the cards move within the entry.
        IAnimationSequenceElement_core? Move(AbilityCardDetailsView card, Vector3 start, Vector3 end) => ASECreator_core.Create(() =>
            Tween.Play(AnimationConsts.SwapAbilityCardDuration,
                share => card.Transform.Position = Transform.ToWorld(Vector3.Lerp(start, end, share)), card));
    }

    void AddCardView(AbilityCard card)
    {
        var view = Builders.Build(() => AbilityCardDetailsView.Build(_equippedCardsSection));
        view.Initialize(card, _abilityCardVisualDataSet.GetAbilityCardVisualData(card.Type));
        view.EventSelectedAbilityCard += it => EventAbilityCardClicked?.Invoke(it);
        view.SelectableComponentUI.OnEnter += OnCardEnter;
        _cardViews.Add(card.Id, view);
    }

    void RefreshCards(VisibleElementsData data, bool isExpanded)
    {
        ShowCards(Adventurer.EquippedAbilityCards, _equippedCardsSection, _equippedSelectableComponentUIs, data, areShown: true);
        ShowCards(Adventurer.NotEquippedAbilityCards, _notEquippedCardsSection, _notEquippedSelectableComponentUIs, data, data.ShowUnequippedCards);
        _campAbilityView.Refresh(Adventurer.EquippedAbilityCards, _abilityCardVisualDataSet);

        var isCamp = data.AbilityVisibilityState == AbilityVisibilityStateType.ShowCampAbilityDetails;
        var isOpen = isExpanded || data.AbilityVisibilityState == AbilityVisibilityStateType.ShowAbilityCardDetails;
        _campSpecialAbilityDetails.SetActive(isCamp);
        _equippedSectionLabel.Owner.SetActive(isCamp);
        var top = isCamp ? BASE_SECTION_HEIGHT : 0;
        PlaceSection(_equippedCardsSection, top);
        PlaceSection(_notEquippedCardsSection, top + ABILITY_SECTION_HEIGHT);
        var height = top + (isOpen ? ABILITY_SECTION_HEIGHT : 0) + (isOpen && data.ShowUnequippedCards ? ABILITY_SECTION_HEIGHT : 0);
        AnimateHeight(Math.Max(BASE_SECTION_HEIGHT, height), isBesideCards: isOpen && !isCamp);
        _equippedCardsFadeHelper.SetActive(isOpen);
        _notEquippedCardsFadeHelper.SetActive(isOpen && data.ShowUnequippedCards);
    }

    void ShowCards(IReadOnlyList<AbilityCard> cards, SceneObject section, List<SelectableComponentUI> nodes, VisibleElementsData data, bool areShown)
    {
        nodes.Clear();
        foreach (var card in cards)
        {
            var view = _cardViews[card.Id];
            view.Owner.SetActive(areShown);
            view.Choice = !data.ShowUnequippedCards ? CardChoiceType.ExhaustOrHeal
                : section == _equippedCardsSection ? CardChoiceType.PutAway : CardChoiceType.Equip;
            view.ReplacesExhausted = view.Choice == CardChoiceType.Equip && data.MarkedAbilityCards.Any(marked => marked.IsExhausted);
            view.IsSelected = data.MarkedAbilityCards.Contains(card);
            view.Transform.SetParent(section.Transform, keepWorld: false);
            view.Transform.SetAsLastSibling();
            nodes.Add(view.SelectableComponentUI);
        }
        Layout.MarkDirty(section.Transform);
    }

    /// <param name="isBesideCards">Whether portrait and dice stand beside open cards, and not above them.</param>
    void AnimateHeight(float height, bool isBesideCards)
    {
        if (height.IsAlmostEqual(_previousHeight) && isBesideCards == _isOpen)
            return;
        var (from, wasOpen) = (_previousHeight, _isOpen ? 1f : 0);
        (_previousHeight, _isOpen, IsAnimatingSize) = (height, isBesideCards, true);
        const float time = AnimationConsts.AdventurerChangeSizeDuration;
        AnimationsHelper.AnimateHeight(_layoutElement, from, height, time, () => IsAnimatingSize = false);
        Tween.Value(wasOpen, isBesideCards ? 1 : 0, time, _arrangement.Show, _layoutElement).Ease(Eases.Linear);
    }
}
