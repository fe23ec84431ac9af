namespace Movra.Logic.ObjectCore;

/// <summary>Identifies a card in a hand or a deck.</summary>
public interface ICardID
{
    bool Equals(ICardID other);
}
