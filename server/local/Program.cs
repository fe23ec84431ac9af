// dotnet run --project server/local [PORT]: the game server on this machine, until Ctrl+C
using Movra.Server;

await using var server = LocalServer.Start(args.Length > 0 ? int.Parse(args[0]) : LocalServer.UsualPort);
Console.WriteLine($"The game server listens on 127.0.0.1:{server.Port}.");
await server.WaitForEnd();
