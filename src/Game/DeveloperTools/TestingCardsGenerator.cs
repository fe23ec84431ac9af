using System.Numerics;
using Movra.Game.View;
using Movra.Game.View.CreatureCards;
using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game;

/// <summary>Lays out every card that can come to the watch, as the board shows it, beside a list of their names.</summary>
public sealed class TestingCardsGenerator : Component
{
    const int FirstSummons = 200;
    const float ListWidth = 190, Scale = 0.3f;

    readonly CardTestLineHolder _lineHolder = new();
    readonly DataCollection _modelData = GameData.Regular;
    readonly VisualDataCollection _visualData = new();
    ScrollView _sheet = null!;
    SceneObject _names = null!;
    DEBUG_CardViewInUI? _selected;

    public static TestingCardsGenerator Build(SceneObject parent)
    {
        var (names, sheet) = (Ui.ScrollView(parent), Ui.ScrollView(parent));
        names.Rect.Fill(0, 0, 0, 1, 12, 12, -ListWidth, 12);
        sheet.Rect.Fill(ListWidth + 12, 12, 12, 12);
        var grid = Ui.Node(sheet.Content.Owner, "Cards");
        grid.Add<GridGroup>(group => (group.CellSize, group.Spacing, group.Padding) = (CardFace.Size * Scale, new(12), new(12)));
        return grid.Add<TestingCardsGenerator>(it => (it._sheet, it._names) = (sheet, names.Content.Owner));
    }

    protected override void OnStarted()
    {
        var creatures = _modelData.CreatureCardDataSet;
        AddCard(new SummonCard(new AdversityCardId(FirstSummons)), isLookedAt: false);
        AddCard(new SummonCard(new AdversityCardId(FirstSummons + 1)));
        foreach (var data in (List<CreatureCardData>)
            [.. creatures.GetListCopyOfAlwaysPresent, .. creatures.GetListCopyOfSet, .. creatures.GetListCopyOfDurodadodi])
            AddCard(new CreatureCard(new AdversityCardId(data.Id), data, _lineHolder));
    }

    void AddCard(IAdversityCard card, bool isLookedAt = true) => Builders.Build(() =>
    {
        var cell = Ui.Node(Owner, $"{card.Id}");
        var place = Ui.Node(cell, "Card");
        place.Rect.Place(0.5f, 0.5f, 0, 0, CardFace.Size.X, CardFace.Size.Y);
        place.Transform.LocalScale = new Vector3(Scale);
        var view = AdversityCardView.Build(place, place.Add<CanvasGroup>(group => group.BlocksPointer = false));
        view.Initialize(card, _visualData.creatureCardVisualDataSet);
        view.IsLookedAt = isLookedAt;

        var name = DEBUG_CardViewInUI.Build(_names);
        name.Setup(card, _visualData.creatureCardVisualDataSet, isSelected: false);
        name.EventSelectedCardViewInUI += chosen =>
        {
            _selected?.IsSelected = false;
            _selected = chosen;
            chosen.IsSelected = true;
            _sheet.Reveal(cell.Rect);
        };
    });
}
