using Movra.Game.View;
using Movra.Logic;

namespace Movra.Tests;

public sealed class CardFaceTests : InterfaceTest
{
    readonly PlayerFiles _files = new();

    public override void Dispose()
    {
        base.Dispose();
        _files.Dispose();
    }

    [Fact]
    public void Cards_on_the_board_follow_the_language()
    {
        _files.AddContent("texts/CreatureCards.csv", """
            Key,English,German
            LKey_Summon_Name,Summons,Beschwörung
            LKey_Summon_Desc1,Exhaust 1 ability card.,Erschöpfe 1 Karte.
            LKey_Summon_Desc2,Then a boss comes.,Dann kommt ein Boss.
            """);
        var card = Ui.Node(Screen, "Card");
        CardFace.AddCreature(card, CardFace.Creature.Summons);
        Assert.Equal(["SUMMONS", "Exhaust 1 ability card.", "Then a boss comes."], Written());

        Localization.language = "German";
        Assert.Equal(["BESCHWÖRUNG", "Erschöpfe 1 Karte.", "Dann kommt ein Boss."], Written());

        IEnumerable<string> Written() => card.GetAllInChildren<Label>().Select(label => label.Text);
    }
}
