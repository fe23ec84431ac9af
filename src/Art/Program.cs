using System.Diagnostics;
using Movra.Art;

string? destination = null;
if (args is [.. var before, "--out", var path])
{
    args = before;
    destination = path;
}
switch (args)
{
    case ["build"]: return Build(destination ?? "build/content");
    case ["sheet", _, ..]: return MakeSheet(args[1..], destination ?? "build/sheet.png");
    default:
        Console.Error.WriteLine("""
            Makes the pictures and sounds of the game.
              build [--out FOLDER]          makes what changed
              sheet NAME... [--out FILE]    shows drawings side by side
            NAME is a picture (Wolf), an atlas (Creature) or a pattern (Goblin*).
            """);
        return 2;
}

static int Build(string folder)
{
    var clock = Stopwatch.StartNew();
    var made = new Workshop(folder).Make([.. Recipe.All], (done, all) =>
    {
        if (done % 10 == 0)
            Console.WriteLine($"{done} of {all} pictures and sounds");
    });
    if (made > 0)
        Console.WriteLine($"{made} pictures and sounds made in {clock.Elapsed.TotalSeconds:0.0} s");
    return 0;
}

static int MakeSheet(string[] names, string path)
{
    var drawings = names.SelectMany(name => Drawing.All.Where(drawing => drawing.IsCalled(name))).Distinct().ToList();
    if (drawings.Count == 0)
    {
        Console.Error.WriteLine($"No picture is called {string.Join(" or ", names)}.");
        return 1;
    }
    Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
    using var sheet = Sheet.Of(drawings);
    using var file = File.Create(path);
    sheet.Encode(file, SKEncodedImageFormat.Png, 100);
    Console.WriteLine(path);
    return 0;
}
