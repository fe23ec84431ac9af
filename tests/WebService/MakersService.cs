/*
 * Runs a small web server on the loopback address for the game's clients to talk to. Every request
 * first passes through Answer, which either replies by itself, as Mood tells it, or hands on to
 * the mapped routes. The POST routes parse their body with Read, which also records it in Forms.
 * Feedback is kept in memory under a running number, by which the log route gives its text back.
 * The server already listens when the constructor returns, so callers set the mood and attach
 * handlers afterwards.
 */
using System.Collections.Concurrent;
using System.Net;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Hosting.Server.Features;

namespace Movra.Tests;

/// <summary>The other end of the game's web clients: takes feedback, gives the games in it back, and tells of versions and other games.</summary>
public sealed class MakersService : IAsyncDisposable
{
    public const string AccessToken = "13572468013579246801", NewestVersion = "0.1.0";

    readonly WebApplication _app;
    readonly ConcurrentDictionary<int, Form> _feedback = [];
    /// <summary>
    /// Cancelled on disposal to release the requests that Mood.Hanging holds.
    /// </summary>
    readonly CancellationTokenSource _end = new();

    /// <param name="port">0 takes a free one.</param>
    public MakersService(int port = 0)
    {
        var builder = WebApplication.CreateSlimBuilder();
        builder.Logging.ClearProviders();
        builder.WebHost.UseUrls($"http://127.0.0.1:{port}");
        _app = builder.Build();
        // Runs ahead of the endpoints, so a mood that doesn't call next keeps the request from all
        // of them.
        _app.Use(Answer);
        _app.MapPost("/assets/Common/VersionSupport/version.php", TellVersion);
        _app.MapPost("/assets/Common/Crosspromo/promo.php", TellOtherGames);
        _app.MapPost("/feedback/ci/index.php/report/send", TakeFeedback);
        // The token is part of the path, so a request with another one matches no route. Doubled
        // braces leave {game} and {id:int} for the router, which reads "0001" as 1.
        _app.MapGet($"/feedback/ci/index.php/report/log{AccessToken}/{{game}}/{{id:int}}", GiveGameBack);
        _app.MapGet("/pictures/{name}", (string name) => Results.File(Picture, "image/png"));
        _app.Start();
        // Read only after the start, because port 0 becomes a real port then. Single holds as one
        // URL is bound.
        Address = _app.Services.GetRequiredService<IServer>().Features.Get<IServerAddressesFeature>()!.Addresses.Single();
    }

    /// <summary>Told of every request.</summary>
    public event Action<string>? Asked;

    /// <summary>Told of every feedback, with its number.</summary>
    public event Action<int, Form>? FeedbackTaken;

    public string Address { get; }
    public Mood Mood { get; set; }

    /// <summary>What the version check says of online play.</summary>
    public int OnlineState { get; set; } = 1;

    /// <summary>All forms, in the order in which they came.</summary>
    public ConcurrentQueue<Form> Forms { get; } = [];

    /// <summary>A picture of one white pixel, unless another is put there.</summary>
    public byte[] Picture { get; set; } = Convert.FromBase64String(
        "iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAQAAAC1HAwCAAAAC0lEQVR42mP8/x8AAwMCAO+ip1sAAAAASUVORK5CYII=");

    public async ValueTask DisposeAsync()
    {
        await _end.CancelAsync();
        await _app.DisposeAsync();
    }

    async Task Answer(HttpContext context, RequestDelegate next)
    {
        Asked?.Invoke($"{context.Request.Method} {context.Request.Path}");
        switch (Mood)
        {
            case Mood.Hanging:
                // Waits until disposal or until the client hangs up. The empty continuation turns
                // the cancelled delay into a normal finish, so no exception leaves here.
                await Task.Delay(Timeout.Infinite, CancellationTokenSource.CreateLinkedTokenSource(_end.Token, context.RequestAborted).Token)
                    .ContinueWith(_ => { }, TaskScheduler.Default);
                break;
            case Mood.Broken:
                context.Response.StatusCode = 500;
                await context.Response.WriteAsync("4711");
                break;
            case Mood.Confused:
                await context.Response.WriteAsync("<html>Please sign in to this network</html>");
                break;
            case Mood.Astray:
                context.Response.Redirect("file:///etc/passwd");
                break;
            case Mood.Wordy:
                await context.Response.WriteAsync(new string(' ', 1 << 20));
                break;
            default:
                // Well and Hostile both come here; Hostile changes only what TellOtherGames lists.
                await next(context);
                break;
        }
    }

    async Task<IResult> TellVersion(HttpRequest request)
    {
        var form = await Read(request);
        // Compared part by part as numbers: against 0.1.0, a client at 0.1.0 gets state 1, 0.0.9
        // gets 2 and 0.2.0 gets 3.
        var (client, newest) = (Version.Parse(form["clientVersion"]), Version.Parse(NewestVersion));
        return Results.Json(new Dictionary<string, object>
        {
            ["CurrentVersion"] = NewestVersion,
            ["ClientVersion"] = form["clientVersion"],
            ["ClientVersionState"] = client == newest ? 1 : client < newest ? 2 : 3,
            ["OnlineMultiplayerState"] = OnlineState,
        });
    }

    async Task<IResult> TellOtherGames(HttpRequest request)
    {
        // The fields aren't needed for the answer, but reading them puts the form into Forms.
        await Read(request);
        // Plain serializer options keep the property names as written; the web defaults would turn
        // PromotionsList into promotionsList.
        return Results.Json(new
        {
            PromotionsList = Mood == Mood.Hostile
                ? [Game("Trap", $"{Address}/pictures/save_0", "file:///bin/sh"), Game("Passwords", "file:///etc/passwd", "javascript:alert(1)")]
                : new[] { Game("The Salt Road", $"{Address}/pictures/SaltRoad.png", $"{Address}/salt-road"), Game("Caravan of Stars", "Caravan", "") },
        }, new System.Text.Json.JsonSerializerOptions());

        static object Game(string title, string picture, string link) =>
            new { GameTitle = title, MainImageURL = picture, IconURL = "", PromoURL = link, IsStoreURL = true, CrossPromoType = 3 };
    }

    async Task<string> TakeFeedback(HttpRequest request)
    {
        var number = _feedback.Count + 1;
        _feedback[number] = await Read(request);
        FeedbackTaken?.Invoke(number, _feedback[number]);
        // Padded to at least four digits: 1 becomes "0001".
        return $"{number:0000}";
    }

    /// <summary>
    /// An unknown number, or one that belongs to another game, gives an empty text rather than an
    /// error status.
    /// </summary>
    string GiveGameBack(string game, int id) => _feedback.TryGetValue(id, out var form) && form["game"] == game ? form["log"] : "";

    /// <summary>
    /// Splits at &amp; and = before decoding, so escaped ones stay inside their value: "a=1%262"
    /// gives a the text "1&amp;2".
    /// </summary>
    async Task<Form> Read(HttpRequest request)
    {
        using var reader = new StreamReader(request.Body);
        var fields = (await reader.ReadToEndAsync()).Split('&').Select(field => field.Split('='));
        var form = new Form(request.Path.Value!, [.. fields.Select(field => (WebUtility.UrlDecode(field[0]), WebUtility.UrlDecode(field[1])))]);
        Forms.Enqueue(form);
        return form;
    }
}

/// <summary>What was posted, in its order.</summary>
public sealed record Form(string Path, IReadOnlyList<(string Name, string Text)> Fields)
{
    /// <summary>
    /// Throws when the name is missing or occurs twice; case matters.
    /// </summary>
    public string this[string name] => Fields.Single(field => field.Name == name).Text;
}
