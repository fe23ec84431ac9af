using Movra.Platform;

namespace Movra.Game.Credits;

/// <summary>Everyone who made the game, read from "Game Data/Credits".</summary>
public sealed class CreditsEntitySet
{
    [Saved] List<CreditsEntity> _set = [];

    /// <summary>A fresh copy of the list.</summary>
    public List<CreditsEntity> GetListCopyOfSet => [.. _set];
}
