/*
 * Narrows the base player's copy to this type by way of the copy constructor.
 */
namespace Movra.Logic;

public class Player : Player_core
{
    public Player(int id, PlayerType type, string name) : base(id, type, name) { }

    public Player(Player objectToCopy) : base(objectToCopy) { }

    public override Player GetCopy() => new(this);
}
