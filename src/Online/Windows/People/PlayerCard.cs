/*
 * Gives the player's card its two colours, amber for online and the text colour for offline;
 * UserDetailsPanel_core does the rest.
 */
using System.Numerics;
using Movra.ControllersAndViews.Online.SecondArchitecture.V2.Lobby;
using Movra.Runtime;

namespace Movra.ControllersAndViews.Online;

/// <summary>The card with the colours of Emberline.</summary>
public sealed class PlayerCard : UserDetailsPanel_core
{
    protected override Vector4 onlineColor => Colours.Amber;
    protected override Vector4 offlineColor => Colours.Text;
}
