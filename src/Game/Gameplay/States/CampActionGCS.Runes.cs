using Movra.ControllersAndViews.AnimationSequence.AnimationSequenceDefinitionV1;
using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.ObjectCore;

namespace Movra.Game;

// Dice lie on the runes without being used until the player wakes the runes. Until then each can be taken back.
public partial class CampActionGCS
{
    readonly OrderedDictionary<RuneType, Dice> _selectedRunes = [];

    public IReadOnlyDictionary<RuneType, Dice> SoftUsedRunes => _selectedRunes;
    public bool IsSelectingRunes => _selectedRunes.Count > 0;

    RunesTriggerView RunesTrigger => viewControllersManager.RunesTriggerView;
    RunesCampPlace Runes => (RunesCampPlace)gameModel.CampManager.GetCampPlace(CampPlaceType.Runes)!;
    List<SetDiceToPlaceData> SelectedRunesDiceData => [.. _selectedRunes.Select(rune => OnRune(rune.Key, rune.Value))];
    bool CanTriggerRunes => IsSelectingRunes && IsLegal(Runes.GetPAD(Player, SelectedRunesDiceData));

    void OnRunesClick(RuneType rune)
    {
        if (gameModel.CampManager.WereRunesActivated)
            Refuse(ActionStatus.ActionAlreadyUsed);
        else if (!Resting.ActiveDices.Any(FitsRunes))
            Refuse(RunesCampPlace.IsPossibleToUseRunes(Resting.ActiveDices));
        else if (_selectedRunes.Remove(rune, out var dice))
        {
            ClearCampPlaceSelection();
            ReturnDiceFromRune(dice, rune);
        }
        else if (_selectedDice != null)
        {
            TrySelectRune(rune, _selectedDice);
            ClearCampPlaceSelection();
        }
        else
            PlaySound("SOUND_CLICK");
    }

    void TrySelectRune(RuneType rune, Dice dice)
    {
        var status = _selectedRunes.ContainsValue(dice)
            ? ActionStatus.DiceAlreadyUsed
            : Runes.IsAddDiceLegal([OnRune(rune, dice), .. SelectedRunesDiceData], Resting.ActiveDices);
        if (status != ActionStatus_core.Ok)
        {
            Refuse(status);
            return;
        }
        var flight = new AnimationSequence_core(
            parent.AnimationsController.GetMoveDiceToCampPlaceAnimation(gameModel, dice.Id, ViewOfRune(rune)));
        flight.OnAnimationSequenceFinished += _ =>
        {
            if (parent.CurrentState<CampActionGCS>() == this)
                RefreshViews();
        };
        flight.Play();
        PlaySound("SOUND_CAMP_ACTION");
        _selectedRunes[rune] = dice;
        _selectedDice = null;
        if (!IsAtRunes)
            SetNewPosition(WorldPositionType.Runes); // from afar they can't be woken, and other dice can't work
    }

    void ReturnAllDices()
    {
        var dices = _selectedRunes.ToList();
        _selectedRunes.Clear();
        foreach (var (rune, dice) in dices)
            ReturnDiceFromRune(dice, rune);
    }

    void ReturnDiceFromRune(Dice dice, RuneType rune)
    {
        if (AdventurersView.GetDiceView(dice.Id) is not { } home || ViewOfRune(rune) is not { } place)
            return;
        var flight = home.GetMoveDiceAnimation(place, inverseRotation: false);
        flight.OnASEStart += _ =>
        {
            AdventurersView.RefreshImmediately();
            home.Show(withSoftLightning: false);
            place.Hide();
        };
        flight.Play(0);
    }

    void OnTriggerRunes()
    {
        ClearCampPlaceSelection();
        if (performAction(Runes.GetPAD(Player, SelectedRunesDiceData)) != ActionStatus_core.Ok)
            return;
        _selectedRunes.Clear();
        RunesTrigger.Hide();
        PlaySound("SOUND_RUNES_ACTIVATION");
        decideNextState();
    }

    void RefreshRunes()
    {
        if (viewControllersManager.RunesVFXService is { } links)
        {
            links.IsBolsterActive = _selectedRunes.ContainsKey(RuneType.Bolster);
            links.IsSealActive = _selectedRunes.ContainsKey(RuneType.Seal);
            links.IsVanquishActive = _selectedRunes.ContainsKey(RuneType.Vanquish);
        }
        RunesTrigger.IsActive = CanTriggerRunes;
    }

    /// <summary>Whether the die can wake runes together with those that lie there.</summary>
    bool FitsRunes(Dice dice) =>
        Runes.IsAddDiceLegal([new(dice, 0), .. SelectedRunesDiceData], Resting.ActiveDices) == ActionStatus_core.Ok;

    DiceOnBoard? ViewOfRune(RuneType rune) => _campView.GetCampPlaceView(CampPlaceType.Runes)?.GetDiceView(CampEnums.ToPlaceId(rune));
    static SetDiceToPlaceData OnRune(RuneType rune, Dice dice) => new(dice, CampEnums.ToPlaceId(rune));
}
