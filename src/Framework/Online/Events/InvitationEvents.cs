/*
 * Declares the event signature that carries an invited user's id.
 */
namespace Movra.Online.Events.Invitations;

public delegate void OnPlayerInvitedEvent_core(string invitedUserId);
