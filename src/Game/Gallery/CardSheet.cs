/*
 * Lists creature, boss, ability and location cards on a contact sheet, in English, with lengthened
 * texts or with Japanese samples, to show how the faces cope with them. Build gives the sheet a
 * function that yields the sections for the chosen language. Each section turns game data into
 * actions that draw one card at a given place. On the way, Name and Text swap or stretch the
 * wording, while everything else on the card stays.
 */
using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>All cards with their texts, with texts half as long again, and in an eastern script.</summary>
static class CardSheet
{
    /// <summary>
    /// These serve both as labels of the choice and as the values that Name and Text switch on; any
    /// other value leaves the text as it is.
    /// </summary>
    const string English = "English", Longer = "Longer texts", Japanese = "日本語";

    static readonly string[] JapaneseNames = ["吸血鬼", "灰の森の老トレント", "石の巨人", "墓を替える者", "嵐の飛竜"];
    static readonly string[] JapaneseTexts =
    [
        "最も高いダイスを盗み、その値を体力とする。", "墓地の最後のクリーチャーと入れ替わる。", "列の先頭へ移動する。",
        "墓地に送られたクリーチャー1体につき、焚き火が1弱まる。", "森のクリーチャーの体力は2倍になる。この効果は夜が明けるまで続く。",
    ];

    public static void Build(SceneObject stage)
    {
        // The sheet hands back an index into this same array, so labels and languages cannot get
        // out of step.
        string[] languages = [English, Longer, Japanese];
        ContactSheet.Build(stage, 0.25f, choice => Sections(languages[choice]), languages);
    }

    /// <summary>
    /// An iterator: each section is made only when the sheet asks for it, with the language
    /// captured at the call.
    /// </summary>
    static IEnumerable<ContactSheet.Section> Sections(string language)
    {
        var creatures = GameData.Regular.CreatureCardDataSet;
        yield return new("Creatures", CardFace.Size,
            CreatureCards(creatures.Regular).Append(SummonCard()));
        yield return new("Bosses", CardFace.Size, CreatureCards(creatures.GetListCopyOfDurodadodi));
        yield return new("Abilities", CardFace.AbilitySize, GameData.Regular.AdventurerDataSet.Set
            .SelectMany(adventurer => adventurer.AbilityCardTypes).Select(AbilityCard));
        yield return new("Locations", CardFace.Size, GameData.Regular.LocationCardDataSet.Set.Select(LocationCard));

        IEnumerable<Action<SceneObject>> CreatureCards(IEnumerable<CreatureCardData> cards) => cards.Select(data =>
        {
            // The with expressions make a changed copy, and the powers go into a new list, so the
            // card's source keeps its own wording.
            var card = CardFace.Creature.Of(data);
            card = card with
            {
                Name = Name($"{card.Name}", data.Id),
                Powers = [.. card.Powers.Select(power => power with { Text = Text($"{power.Text}", data.Id) })],
            };
            return new Action<SceneObject>(place => CardFace.AddCreature(place, card));
        });

        // This card has no data with an Id, so its name takes sample 0 and its powers take steps
        // of 3. Indices 0, 1 and 2 become 0, 3 and 6, which pick samples 0, 3 and 1, so
        // neighbouring powers differ.
        Action<SceneObject> SummonCard()
        {
            var card = CardFace.Creature.Summons;
            card = card with
            {
                Name = Name($"{card.Name}", 0),
                Powers = [.. card.Powers.Select((power, index) => power with { Text = Text($"{power.Text}", index * 3) })],
            };
            return place => CardFace.AddCreature(place, card);
        }

        Action<SceneObject> AbilityCard(AbilityCardType type)
        {
            var card = CardFace.Ability.Of(type);
            // The ability's enum value serves as the sample number, so the same ability gets the
            // same sample each time.
            card = card with { Name = Name($"{card.Name}", (int)type), Text = Text($"{card.Text}", (int)type) };
            return place => CardFace.AddAbility(place, card);
        }

        Action<SceneObject> LocationCard(LocationCardData data)
        {
            var card = CardFace.Location.Of(data);
            card = card with { Name = Name($"{card.Name}", data.Id), Text = Text($"{card.Text}", data.Id) };
            return place => CardFace.AddLocation(place, card);
        }

        // The remainder lets any number from 0 up choose among the five samples: an Id of 7 gives
        // 2, the third name. A negative one would fall outside the array.
        string Name(string name, int sample) => language switch
        {
            Longer => Lengthen(name),
            Japanese => JapaneseNames[sample % JapaneseNames.Length],
            _ => name,
        };

        string Text(string text, int sample)
        {
            // Without a '>' LastIndexOf gives -1, so start is 0 and the whole text is replaced or
            // lengthened. Otherwise all up to and including the last '>' is kept, since the sign
            // is markup that must not be doubled.
            var start = text.LastIndexOf('>') + 1; // behind the sign of its timing
            return language switch
            {
                Longer => text[..start] + Lengthen(text[start..]),
                Japanese => text[..start] + JapaneseTexts[sample % JapaneseTexts.Length],
                _ => text,
            };
        }
    }

    /// <summary>Says the first words again until the text is half as long again.</summary>
    static string Lengthen(string text)
    {
        // Looks for the first space from the middle on, so no word is cut. "Steal the highest die"
        // has 21 letters and spaces, the search starts at 10 and finds 17, and "Steal the highest"
        // is added. If no space follows, the whole text is repeated, and an empty text becomes a
        // single space.
        var end = text.IndexOf(' ', text.Length / 2);
        return $"{text} {(end < 0 ? text : text[..end]).Trim()}";
    }
}
