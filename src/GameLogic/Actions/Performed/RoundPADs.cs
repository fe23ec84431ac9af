/*
 * Declares the answers that move the game through setup, rounds and phases. Most are bare signals
 * whose type is the whole message, owned either by the Controller or by the owner passed in; a few
 * name the dice or the adventurer chosen.
 */
namespace Movra.Logic;

public class StartGamePAD() : GamePAD(Controller);
/// <summary>
/// The owner is a parameter here, although SetupMapDeckEAD fixes it to the Controller, so the
/// creator has to pass the right id.
/// </summary>
public class SetupMapDeckPAD(int owner) : GamePAD(owner);
public class StartRoundPAD() : GamePAD(Controller);
public class ActivateLocationPAD() : GamePAD(Controller);
public class RollAllDicesPAD() : GamePAD(Controller);

public class UpgradeLowestDicePAD(int owner, List<DiceId> diceIds) : GamePAD(owner)
{
    public readonly List<DiceId> DiceIds = diceIds;
}

public class SelectAdventurerToStealDicePAD(int owner, AdventurerId adventurerId) : GamePAD(owner)
{
    public readonly AdventurerId AdventurerId = adventurerId;
}

public class SelectAdventurerToRestPAD(int owner, AdventurerId adventurerId) : GamePAD(owner)
{
    public readonly AdventurerId AdventurerId = adventurerId;
}

public class StartCampPhasePAD() : GamePAD(Controller);
public class TriggerCampPhasePAD(int owner) : GamePAD(owner);
public class EndCampPhasePAD(int owner) : GamePAD(owner);

public class StartWatchPhasePAD() : GamePAD(Controller);
public class TriggerWatchPhasePAD(int owner) : GamePAD(owner);
public class TriggerRefreshCreaturesLinePAD(int owner) : GamePAD(owner);
public class EndWatchPhasePAD(int owner) : GamePAD(owner);

public class EndRoundPAD() : GamePAD(Controller);
public class GameOverPAD(int owner) : GamePAD(owner);
