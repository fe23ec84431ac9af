// The game server on this machine, until Ctrl+C or until the program that started it ends.
using System.Diagnostics;
using Movra.Server;

if (ServerOptions.Read(args) is not { } options)
{
    Console.WriteLine("dotnet run -c Release --project server/local [PORT]\n" + ServerOptions.Help);
    return 2;
}
const string PassPhrase = "DEV_PASS_PHRASE";
var environment = new Dictionary<string, string> { [PassPhrase] = Environment.GetEnvironmentVariable(PassPhrase) ?? "" };
await using var server = LocalServer.Start(options.Port, Environment.GetEnvironmentVariable("SERVER_KEY") ?? LocalServer.UsualServerKey,
    Environment.GetEnvironmentVariable("HTTP_KEY") ?? LocalServer.UsualHttpKey, environment, options);
Console.WriteLine($"The game server listens on 127.0.0.1:{server.Port}.");
await (options.With > 0 ? Process.GetProcessById(options.With).WaitForExitAsync() : server.WaitForEnd());
return 0;
