/*
 * Carries one chat message with its sender and passes both visible texts through a profanity
 * filter. ReplaceProfanity sends them in one request and writes them back together with the
 * checked flag, so a failed check leaves the message as it was.
 */
using Movra.Logic;

namespace Movra.Online.Data.Chat;

/// <summary>What somebody said.</summary>
public class ChatMessageInfo_core : IProfanityElement_core
{
    public string SenderName { get; set; } = "";
    public string Message { get; set; } = "";
    public string UserID { get; set; } = "";

    /// <summary>The sender's seat in the room; 0 in the talk of all.</summary>
    public int ActorNumber { get; set; }

    /// <summary>Milliseconds since 1970.</summary>
    public long Time { get; set; }

    public bool IsSenderLocal { get; set; }
    public bool ProfanityChecked { get; set; }

    public async Task<bool> ReplaceProfanity(ProfanityCheckMode_core mode, IProfanitySystem_core? profanitySystem)
    {
        // False also comes back when no filter exists; ProfanityChecked then keeps its value.
        if (profanitySystem == null)
            return false;
        var answer = await profanitySystem.ReplaceProfanity(mode, [Message, SenderName]);
        // Position tells the texts apart: message first, sender name second.
        if (answer.Result is not [var message, var senderName])
        {
            DebugLogger_core.Log("??");
            throw new InvalidOperationException("The filter lost a text");
        }
        (Message, SenderName, ProfanityChecked) = (message, senderName, true);
        return answer.AnythingChanged;
    }

    public ChatMessageInfo_core GetCopy() => (ChatMessageInfo_core)MemberwiseClone();
}
