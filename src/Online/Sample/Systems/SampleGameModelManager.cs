using Movra.Online.Data;
using Movra.Online.Nakama.V1.Gameplay;

namespace Movra.Online.Sample;

sealed class SampleGameModelManager : ObjectGameModelManager_core
{
    SampleGameModel? Game => OnlineGameModel as SampleGameModel;

    /// <summary>What follows by itself is the same for everybody, so nobody has to send it.</summary>
    protected override bool AutomaticActionsMadeInModel => true;

    public override bool IsGameEndedInGameModel() => Game is { IsOver: true };

    public override List<EndGamePlacesData_core> GetEndGamePlaces() =>
        [.. (Game?.Hands ?? []).Select(hand => new EndGamePlacesData_core { InGameId = hand.Id, Place = Game!.PlaceOf(hand) })];
}
