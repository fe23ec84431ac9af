/*
 * Shows one chat message as a bubble: Build makes an empty row, which Setup of the base class
 * fills through setupView.
 */
using Movra.Runtime;

namespace Movra.ControllersAndViews.Online;

/// <summary>What somebody said.</summary>
public sealed class ChatMessageView : MessageBarView_core
{
    public static ChatMessageView Build(SceneObject list) => Ui.Column(list, "Message", spacing: 0).Add<ChatMessageView>();

    /// <summary>
    /// The player's own messages get no portrait.
    /// </summary>
    protected override void setupView(MessageParameters message) =>
        Ui.Bubble(Owner, message.Title, message.When, message.Words, message.IsOwn ? null : Faces.PortraitOf(message.UserId), message.IsOnline);
}
