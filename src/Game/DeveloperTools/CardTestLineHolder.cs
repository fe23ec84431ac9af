using System.Diagnostics.CodeAnalysis;
using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Logic.ObjectCore;

namespace Movra.Game;

/// <summary>The line of cards that are only looked at. Nothing lies in it, and nothing can happen there.</summary>
public sealed class CardTestLineHolder : ICreatureLineHolder
{
    public IReadOnlyList<IAdversityCard?> Cards => [];
    public IReadOnlyList<PerkType> Perks => [];
    public IReadOnlyList<CreatureCardsHealthModifier> HealthModifiers => [];
    public int RevealedCardsCount => 0;
    public int SummonCardsCount => 0;

    public bool IsRefreshExpected => throw new NotImplementedException();
    public bool IsSummonRevealedAtLine => throw new NotImplementedException();
    public void Insert(int index, IAdversityCard card) => throw new NotImplementedException();
    public void Add(IAdversityCard card) => throw new NotImplementedException();
    public void MarkToReveal(IAdversityCard card) => throw new NotImplementedException();
    public void Clear() => throw new NotImplementedException();
    public void MoveCreatureToTheBeginningOfLine(AdversityCardId id) => throw new NotImplementedException();
    public void MoveCreatureToTheEndOfLine(AdversityCardId id) => throw new NotImplementedException();
    public void RemoveAdversityCard(IAdversityCard card) => throw new NotImplementedException();
    public void SetTrap(Dice dice) => throw new NotImplementedException();
    public bool TryExecuteRefreshStep(out List<ResultActionData_core> results) => throw new NotImplementedException();
    public bool TryGetCardAtLine(AdversityCardId id, [NotNullWhen(true)] out IAdversityCard? card) => throw new NotImplementedException();
    public bool TryGetCreatureCardAtLine(AdversityCardId id, [NotNullWhen(true)] out CreatureCard? creature) => throw new NotImplementedException();
    public bool TryGetCardNextToCard(int index, [NotNullWhen(true)] out CreatureCard? creature) => throw new NotImplementedException();
    public bool TryGetCardPrevToCard(int index, [NotNullWhen(true)] out CreatureCard? creature) => throw new NotImplementedException();
    public bool TryGetCardPositionIndex(IAdversityCard card, out int index) => throw new NotImplementedException();
    public bool TryGetFirstUnrevealedCard([NotNullWhen(true)] out IAdversityCard? card) => throw new NotImplementedException();
    public bool IsShieldedForAbilityCard(IAdversityCard card) => throw new NotImplementedException();
    public bool IsShieldedForDirectAttack(int index) => throw new NotImplementedException();
    public void AddPerk(PerkType perk) => throw new NotImplementedException();
    public void RemovePerk(PerkType perk) => throw new NotImplementedException();
    public bool HasPerk(PerkType perk) => throw new NotImplementedException();
    public void AddModifier(CreatureCardsHealthModifier modifier) => throw new NotImplementedException();
    public void RemoveModifier(string id) => throw new NotImplementedException();
}
