/*
 * Looks cards up by id, with null as a possible answer, and inserts them by index.
 */
namespace Movra.Logic.Cards;

public interface ICreaturesDeck
{
    IAdversityCard? GetCardById(AdversityCardId id);
    IReadOnlyList<IAdversityCard> AllCards { get; }
    int CreaturesLeftCount { get; }
    void InsertToPile(int index, IAdversityCard card);
}
