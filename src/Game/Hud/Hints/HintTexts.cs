using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Logic.ObjectCore;
using static Movra.Game.ScriptLocalization;

namespace Movra.Game.View;

/// <summary>What is said when the game waits for something.</summary>
static class HintTexts
{
    const string Number = "{[N]}";

    public static string WorldMode =>
        $"<color={ColorsHelper.HighlightColorHEX}><b>{ScriptLocalization.Game.LKey_ShowWorldModeHint}</b></color>";

    /// <summary>Empty when the board speaks for itself.</summary>
    public static string Of(ExpectedActionData_core expected, GameModel model, WorldPositionType position) => expected switch
    {
        VirtualCampPhaseEAD when position != WorldPositionType.Runes || model.CampManager.WereRunesActivated => "",
        VirtualCampPhaseEAD => model.PlaceValidationStateProvider.ArePlacesRequirementsActive
            ? Hint.LKey_RunesHint : Hint.LKey_RunesHint_AnyDice,
        StartRoundEAD or VirtualWatchPhaseEAD or TakeAttackFromCreatureEAD => "",
        ActivateLocationEAD or TriggerRefreshCreaturesLineEAD or GameOverEAD => "",
        SelectNextLocationCardEAD choice when choice.CardsToSelect.Count > PickNextLocationView.FewCards => "",
        SelectAbilityCardToExhaustEAD exhaust => Count(exhaust.Count,
            Hint.LKey_SelectAbilityCardToExhaustEAD1, Hint.LKey_SelectAbilityCardToExhaustEADMany).Replace("{0}", ReasonOf(exhaust.Source)),
        SelectAbilityCardToHealEAD heal =>
            Count(heal.Count, Hint.LKey_SelectAbilityCardToHealEAD, Hint.LKey_SelectAbilityCardToHealEADMany),
        SelectCreatureCardEAD choice => model.AbilityCardsManager.GetCardById(choice.SourceCardId)
            is AbilityCardCleric01 { IsCreatureSelected: true }
            ? Hint.LKey_SelectSpace : Hint.LKey_SelectCreatureCardEAD,
        _ => OfKind(expected),
    };

    static string OfKind(ExpectedActionData_core expected)
    {
        var text = $"Hint/LKey_{expected.GetType().Name}".GetTranslation();
        if (text.Length == 0)
            DebugLogger_core.LogError($"missing case for ead: {expected}");
        return text;
    }

    /// <summary>Why ability cards are exhausted.</summary>
    public static string ReasonOf(ExhaustAbilitySourceType source) => source switch
    {
        ExhaustAbilitySourceType.Damage => Hint.LKey_SelectAbilityCardToExhaustEAD_Damage,
        ExhaustAbilitySourceType.CreatureAbility => Hint.LKey_SelectAbilityCardToExhaustEAD_CreatureAbility,
        ExhaustAbilitySourceType.Firewood => Hint.LKey_SelectAbilityCardToExhaustEAD_ReasonFire,
        ExhaustAbilitySourceType.Summon => Hint.LKey_SelectAbilityCardToExhaustEAD_Summon,
        _ => throw new ArgumentOutOfRangeException(nameof(source), source, "is no reason to exhaust cards"),
    };

    static string Count(int count, string one, string many) => count < 2 ? one : many.Replace(Number, $"<size=150%>{count}</size>");
}
