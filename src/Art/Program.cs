using System.Diagnostics;
using Movra.Art;

switch (args)
{
    case ["build"]: return Build("build");
    case ["build", "--out", var folder]: return Build(folder);
    default:
        Console.Error.WriteLine("""
            Makes the pictures and sounds of the game.
              build [--out FOLDER]          makes what changed
            """);
        return 2;
}

static int Build(string folder)
{
    var clock = Stopwatch.StartNew();
    int made = new Workshop(folder).Make([.. Recipe.All]);
    if (made > 0) Console.WriteLine($"{made} pictures and sounds made in {clock.Elapsed.TotalSeconds:0.0} s");
    return 0;
}
