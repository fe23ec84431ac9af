using Movra.Logic;
using Movra.Logic.Cards;

namespace Movra.Game.View;

public delegate void DiceClickedAction(Dice dice);
public delegate void DiceEnterAction(Dice dice);
public delegate void DiceBeginDragAction(Dice dice);
public delegate void AdventurerClickedAction(Adventurer adventurer);
public delegate void TamedCreatureClickedAction(CreatureCard creatureCard, Adventurer owner);
public delegate void AbilityCardClickedAction(AbilityCard card);
public delegate void AbilityCardDetailsEnterAction(AdventurerId owner);
public delegate void CampAbilityClickedAction(Adventurer adventurer);

// A die was let go over something; the answer tells whether it stays there.
public delegate bool DiceDroppedOnAbilityCard(Dice dice, AbilityCard card);
public delegate bool CampAbilityDiceDroppedAction(Dice dice, Adventurer adventurer);
