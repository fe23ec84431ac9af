// The game server on this machine, until Ctrl+C or until the program that started it ends.
using System.Diagnostics;
using Movra.Server;

if (ServerOptions.Read(args) is not { } options)
{
    Console.WriteLine("dotnet run -c Release --project server/local [PORT]\n" + ServerOptions.Help);
    return 2;
}
await using var server = LocalServer.Start(options.Port, options: options);
Console.WriteLine($"The game server listens on 127.0.0.1:{server.Port}.");
await (options.With > 0 ? Process.GetProcessById(options.With).WaitForExitAsync() : server.WaitForEnd());
return 0;
