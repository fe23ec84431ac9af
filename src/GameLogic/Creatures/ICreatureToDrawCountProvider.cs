namespace Movra.Logic.Cards;

/// <summary>Tells how many cards a new line draws.</summary>
public interface ICreatureToDrawCountProvider
{
    int CreaturesToDrawCount { get; }
}
