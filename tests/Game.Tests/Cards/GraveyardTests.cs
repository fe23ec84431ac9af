using System.Numerics;
using Movra.Game;
using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Cards;

namespace Movra.Tests;

public class GraveyardTests : CardsTest
{
    [Fact]
    public void The_newest_four_stand_along_the_arc_and_the_others_lie_behind_its_beginning()
    {
        Bury(6);
        var places = Buried.Select(view => view.Transform.Position).ToList();
        for (var i = 0; i < 4; i++)
            AssertNear(new Vector3(4 - 1.2f * i, 0, -1.2f * MathF.Sin(MathF.PI * i / 4)), places[i + 2]);
        AssertNear(new Vector3(4, 0.55f / 4, 0.2f / 4), places[1]);
        AssertNear(new Vector3(4, 0.55f / 2, 0.2f / 2), places[0]);
    }

    [Fact]
    public void A_kind_that_is_asked_for_is_shown_alone_until_the_choice_ends()
    {
        Bury(6);
        var kind = ((CreatureCard)Buried[0].Card.Card!).Tags[0];
        Graveyard.TagToSelect = kind;
        Settle();
        Assert.All(Buried, view => Assert.Equal(Is(view), view.Owner.ActiveSelf));
        Assert.All(Buried.Where(Is), view => Assert.Equal(InteractiveElementStateType.Active, view.ActiveState));

        Graveyard.ChangeToggle();
        Assert.All(Buried, view => Assert.True(view.Owner.ActiveSelf));
        Assert.All(Buried.Where(view => !Is(view)), view => Assert.NotEqual(InteractiveElementStateType.Active, view.ActiveState));

        Graveyard.ChangeToggle();
        Graveyard.TagToSelect = TagType.NoType;
        Assert.All(Buried, view => Assert.True(view.Owner.ActiveSelf));

        bool Is(CreatureCardView3D view) => view.Card.Card is CreatureCard creature && creature.HasTag(kind);
    }

    [Fact]
    public void A_long_drag_scrolls_to_its_end()
    {
        Graveyard.Transform.Position = new Vector3(-23, 0, 0);
        Bury(14);
        var camera = Camera.Main!.Transform;
        camera.Position = Graveyard.Transform.Position + new Vector3(1.6f, 2, -8);
        camera.LookAt(Graveyard.Transform.Position + new Vector3(1.6f, 0.7f, 0));
        Frames(1);
        MoveTo(Buried[^4]);
        Press();
        for (var step = 0; step < 24; step++)
            MoveTo(Player.PointerPosition.X - 50, Player.PointerPosition.Y);
        AssertNear(new Vector3(-21.4f, 0, -1.2f), Buried[0].Transform.Position);
        Release();
        Frames(1);

        CreatureCard? clicked = null;
        Graveyard.EventCreatureCardClicked += card => clicked = card;
        MoveTo(Buried[1]);
        Press();
        Release();
        Assert.Equal(Buried[1].Card.Card, clicked);
    }

    [Fact]
    public void Without_cards_of_a_kind_the_panel_says_so()
    {
        Bury(3);
        Graveyard.ShowHUD();
        Graveyard.TagToSelect = Enum.GetValues<TagType>().First(kind => kind is not (TagType.NoType or TagType.All)
            && Model.Graveyard.FindCreatureCardsWithTag(kind).Count == 0);
        Settle();
        var panel = Graveyard.GraveyardPanelView;
        Assert.True(panel.EmptyLabel.Owner.ActiveInHierarchy && panel.EmptyLabel.Text.Contains('\n'));
        Assert.Equal("(3)", panel.AllCountLabel.Text);
        Graveyard.HideHUD();
        Settle();
        Assert.False(panel.EmptyLabel.Owner.ActiveInHierarchy);
    }

    List<CreatureCardView3D> Buried => [.. Model.Graveyard.Cards.Select(card => Cards.GetCardViewById(card.Id)!)];

    void Bury(int count)
    {
        StartWatch();
        while (Model.Graveyard.CardsCount > 0)
            Move(PileType.Graveyard, PileType.Remaining);
        while (Model.Graveyard.CardsCount < count)
            Move(PileType.Remaining, PileType.Graveyard);
        Refresh();
        Graveyard.Reset();
        Settle();

        void Move(PileType from, PileType to) => Model.CreatureCardsManager.MoveCardToPile(from, to,
            Model.CreatureCardsManager.GetCardsPile(from)!.Cards.First(card => from == PileType.Graveyard || card is CreatureCard), PileSide.Bottom);
    }

    static void AssertNear(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 0.001f, $"{actual} instead of {expected}");
}
