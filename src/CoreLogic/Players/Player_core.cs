/*
 * Base of a game's players, holding their identity, type and hand; concrete players supply GetCopy
 * and can build it on the copy constructor.
 */
using Movra.Platform;

namespace Movra.Logic.ObjectCore;

public abstract class Player_core : Entity_core
{
    protected Player_core(int id, PlayerType type, string name)
    {
        Id = id;
        PlayerType = type;
        Name = name;
        cardsInHand = new();
    }

    protected Player_core(Player_core objectToCopy) : base(objectToCopy)
    {
        Id = objectToCopy.Id;
        PlayerType = objectToCopy.PlayerType;
        Name = objectToCopy.Name;
        // A new list object, so that the copy doesn't hold this player's own list.
        cardsInHand = new(objectToCopy.cardsInHand);
    }

    [Saved] public string Name { get; private set; }
    [Saved] public int Id { get; private set; }
    [Saved] public PlayerType PlayerType { get; private set; }

    [Saved] protected MovraList_core<ICardID> cardsInHand;

    public abstract Player_core GetCopy();

    public void SetPlayerType(PlayerType type) => PlayerType = type;
}
