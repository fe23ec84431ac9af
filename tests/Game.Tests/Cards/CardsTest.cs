using System.Numerics;
using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Players;

namespace Movra.Tests;

/// <summary>The creatures of a real game on an empty board, seen by the camera of the watch.</summary>
public abstract class CardsTest : InterfaceTest
{
    protected CardsTest()
    {
        var camera = new SceneObject("Camera").Add<Camera>(it => it.FieldOfView = 38);
        camera.Transform.Position = new Vector3(0.3f, 5.9f, -10.4f);
        camera.Transform.LookAt(new Vector3(0.3f, 0.62f, -0.4f));
        Model = new Simulation(GameData.Regular, DifficultyLevel.Normal).Create(seed: 5);
        Line = CreatureCardsLineView.Build();
        Line.Transform.Position = new Vector3(-2.22f, 0, -0.35f);
        Graveyard = GraveyardView.Build();
        Graveyard.GraveyardPanelView = GraveyardPanelView.Build(Screen);
        Cards = CreatureCardViewsManager.Build();
    }

    protected GameModel Model { get; }
    protected CreatureCardsLineView Line { get; }
    protected GraveyardView Graveyard { get; }
    protected CreatureCardViewsManager Cards { get; }
    protected CreatureCardUIAnimationController Flights { get; private set; } = null!;

    protected IReadOnlyList<CreatureCardView3D> InLine => [.. Line.FilteredCards.Select(card => Cards.GetCardViewById(card.Id)!)];

    /// <summary>Plays to the beginning of a watch and lets its line come to rest, with this much wood on the fire.</summary>
    protected void StartWatch(int? firewood = null, bool atRest = true)
    {
        PlayUntil(() => Model.GetFirstExpected() is TriggerRefreshCreaturesLineEAD);
        if (firewood is { } level)
            Model.Firewood.ModifyFirewood(level - Model.Firewood.Level);
        if (atRest)
            PlayUntil(() => Model.GetFirstExpected() is not TriggerRefreshCreaturesLineEAD);
        Flights = CreatureCardUIAnimationController.Build(Screen);
        Cards.Initialize(Model.CreaturesDeck.AllCards, Model, Line, Graveyard, new VisualDataCollection(), Flights);
        Frames(1);
    }

    protected void PlayUntil(Func<bool> done)
    {
        var player = new SensiblePlayer();
        while (!done())
            Model.PerformAction(player.Choose(Model, LegalMoves.Find(Model)));
    }

    protected void Refresh()
    {
        Cards.RequestRefresh();
        Settle();
    }

    /// <summary>As long as the longest move of a card takes.</summary>
    protected static void Settle() => Frames(150);

    protected void MoveTo(CreatureCardView3D card)
    {
        var pixel = Camera.Main!.WorldToScreen(card.Card.Rect.ToWorld(0.3f, 0.5f));
        MoveTo(pixel.X, pixel.Y);
    }
}
