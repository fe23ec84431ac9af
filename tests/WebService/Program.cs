/*
 * Runs the service by itself from the command line, printing requests and feedback until SIGINT or
 * SIGTERM completes isOver and the service is disposed.
 */
using System.Runtime.InteropServices;
using Movra.Tests;

// Both arguments are optional, but a mood can only follow a port.
if (args is not [] and not [_] and not [_, _] || args.Length > 0 && !int.TryParse(args[0], out _)
    || args.Length > 1 && !Enum.TryParse<Mood>(args[1], ignoreCase: true, out _))
{
    Console.WriteLine($"dotnet run --project tests/WebService -- [port] [{string.Join('|', Enum.GetNames<Mood>())}]");
    return 2;
}
await using var service = new MakersService(args.Length > 0 ? int.Parse(args[0]) : 0);
service.Mood = args.Length > 1 ? Enum.Parse<Mood>(args[1], ignoreCase: true) : Mood.Well;
service.Asked += Console.WriteLine;
service.FeedbackTaken += (number, form) => Console.WriteLine($"Feedback {number}: {form["desc"]} {form["userEmail"]}");
Console.WriteLine($"./play --services {service.Address}");
var isOver = new TaskCompletionSource();
using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, End);
using var kill = PosixSignalRegistration.Create(PosixSignal.SIGTERM, End);
await isOver.Task;
return 0;

void End(PosixSignalContext signal)
{
    // Keeps the signal from ending the process at once, so the main flow resumes and disposes the
    // service. TrySetResult lets a second signal pass without an exception.
    signal.Cancel = true;
    isOver.TrySetResult();
}
