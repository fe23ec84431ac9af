namespace Movra.Server;

/// <summary>A refusal with the code that the game server's protocol has for it.</summary>
public sealed class ApiError(int code, string message) : Exception(message)
{
    public const int Invalid = 3, NotFound = 5, Taken = 6, Internal = 13, Unavailable = 14, NotSignedIn = 16;

    public int Code => code;

    public int HttpStatus =>
        code switch { Invalid => 400, NotFound => 404, Taken => 409, NotSignedIn => 401, Unavailable => 503, _ => 500 };
}
