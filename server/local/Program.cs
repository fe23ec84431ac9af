// The game server on this machine, until Ctrl+C or until nobody reads what it says.
using Movra.Server;

var hasPort = args.Length > 0 && int.TryParse(args[0], out _);
if (Troubles.Read(args.Skip(hasPort ? 1 : 0)) is not { } troubles)
{
    Console.WriteLine("dotnet run -c Release --project server/local [PORT]\n" + Troubles.Help);
    return 2;
}
await using var server = LocalServer.Start(hasPort ? int.Parse(args[0]) : LocalServer.UsualPort, troubles: troubles);
Console.WriteLine($"The game server listens on 127.0.0.1:{server.Port}.");
await server.WaitForEnd();
return 0;
