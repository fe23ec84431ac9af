namespace Movra.Server;

/// <summary>
/// The game server for tests and for trying out: it runs the real server module and speaks as much of the real server's
/// protocol as the game uses. It listens on this machine only and forgets everything at its end.
/// </summary>
public sealed class LocalServer : IAsyncDisposable
{
    public const int UsualPort = 7350;
    public const string UsualServerKey = "plainsrvxk", UsualHttpKey = "plainrpcaccess";

    static readonly TimeSpan TickLength = TimeSpan.FromMilliseconds(100);

    readonly Lock gate = new();
    readonly CancellationTokenSource stop = new();
    readonly World world;
    readonly WebApplication app;
    readonly Task ticking;

    public string ServerKey { get; }
    public string HttpKey { get; }
    public int Port { get; }

    LocalServer(World world, WebApplication app, string serverKey, string httpKey)
    {
        (this.world, this.app, ServerKey, HttpKey) = (world, app, serverKey, httpKey);
        new HttpApi(world, serverKey, httpKey, OneAtATime).Map(app);
        app.UseWebSockets();
        app.Map("/ws", Listen);
        app.MapPost("/break/{username}", (string username) => OneAtATime(() =>
        {
            foreach (var connection in world.Connections.Where(connection => connection.User.Username == username).ToList())
                connection.Break();
        }));
        app.MapPost("/advance/{seconds}", (double seconds) => Advance(TimeSpan.FromSeconds(seconds)));
        app.Start();
        Port = new Uri(app.Urls.First()).Port;
        // Whoever starts it may be busy elsewhere.
        ticking = Task.Run(Tick);
    }

    /// <param name="port">0 takes a free one.</param>
    public static LocalServer Start(int port = 0, string serverKey = UsualServerKey, string httpKey = UsualHttpKey,
        IReadOnlyDictionary<string, string>? environment = null, ServerOptions? options = null)
    {
        var builder = WebApplication.CreateSlimBuilder();
        builder.Logging.ClearProviders();
        builder.WebHost.ConfigureKestrel(options => options.Listen(System.Net.IPAddress.Loopback, port));
        return new LocalServer(new World(environment ?? new Dictionary<string, string>(), options ?? new()), builder.Build(), serverKey,
            httpKey);
    }

    // Neither the module nor the data can be used by two calls at once.
    void OneAtATime(Action action)
    {
        lock (gate)
        {
            try
            {
                action();
            }
            catch (Exception e) when (e is not ApiError)
            {
                Console.WriteLine("[error] " + e);
                throw new ApiError(ApiError.Internal, e.Message);
            }
        }
    }

    async Task Listen(HttpContext http)
    {
        User? user = null;
        try
        {
            OneAtATime(() => user = world.Accounts.UserOf(http.Request.Query["token"].ToString()));
        }
        catch (ApiError)
        {
            http.Response.StatusCode = 401;
            return;
        }
        using var socket = await http.WebSockets.AcceptWebSocketAsync();
        await new Connection(world, socket, user!).Run(OneAtATime, stop.Token);
    }

    async Task Tick()
    {
        using var timer = new PeriodicTimer(TickLength);
        try
        {
            while (await timer.WaitForNextTickAsync(stop.Token))
                Step();
        }
        catch (OperationCanceledException)
        {
            // the server ends
        }
    }

    void Step()
    {
        try
        {
            OneAtATime(() =>
            {
                world.ReadMessages();
                world.Module.Tick();
                world.Matchmaker.Match();
            });
        }
        catch (ApiError)
        {
            // it is in the log
        }
    }

    /// <summary>Moves the module's clock forward, so that time limits run out at once.</summary>
    public void Advance(TimeSpan time) => OneAtATime(() => world.Module.Advance(time));

    public void SetDatabaseAway(bool isAway) => OneAtATime(() => world.IsDatabaseAway = isAway);

    /// <summary>Until somebody ends the program.</summary>
    public Task WaitForEnd() => app.WaitForShutdownAsync();

    public async ValueTask DisposeAsync()
    {
        stop.Cancel();
        await ticking;
        await app.DisposeAsync();
    }
}
