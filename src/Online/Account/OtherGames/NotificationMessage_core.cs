using Newtonsoft.Json.Converters;

namespace Movra.Online.Nakama.V1.Notifications;

/// <summary>What a server says that words its notifications itself.</summary>
public class NotificationMessage_core
{
    public string? subject;
    public string? content;
}

/// <summary>A game whose messages say more has its own created.</summary>
public class NotificationMessageConverter : CustomCreationConverter<NotificationMessage_core>
{
    public override NotificationMessage_core Create(Type objectType) => new();
}
