namespace Movra.Managers;

/// <summary>Asks web servers on other threads: however slow they are, frames go on. Routines can wait for the tasks, which never fail.</summary>
public static class WebRequests
{
    const int MostBytes = 16 << 20;

    static readonly HttpClient Http = new() { MaxResponseContentBufferSize = MostBytes, Timeout = TimeSpan.FromSeconds(30) };

    public static Task<WebAnswer> Get(string address, CancellationToken end = default) =>
        Send(address, uri => Http.GetAsync(uri, end));

    public static Task<WebAnswer> Post(string address, WebForm form, CancellationToken end = default) =>
        Send(address, uri => Http.PostAsync(uri, new FormUrlEncodedContent(form), end));

    /// <summary>Whether an address leads to the web, not to a file or a program of this machine.</summary>
    public static bool IsWebAddress(string address) => Uri.TryCreate(address, UriKind.Absolute, out var uri) && IsWeb(uri);

    static bool IsWeb(Uri uri) => uri.Scheme == Uri.UriSchemeHttp || uri.Scheme == Uri.UriSchemeHttps;

    static Task<WebAnswer> Send(string address, Func<Uri, Task<HttpResponseMessage>> send) => Task.Run(async () =>
    {
        if (!IsWebAddress(address))
            return Failed("There is no server to ask.");
        try
        {
            using var answer = await send(new Uri(address));
            return answer.IsSuccessStatusCode
                ? new WebAnswer(await answer.Content.ReadAsByteArrayAsync())
                : Failed($"HTTP {(int)answer.StatusCode} {answer.ReasonPhrase}");
        }
        catch (OperationCanceledException)
        {
            return Failed("The server didn't answer in time.");
        }
        catch (Exception error)
        {
            // Not only that of a request: a server may send the client on to what is no web address.
            return Failed(error.Message);
        }
    });

    static WebAnswer Failed(string error) => new([], error);
}
