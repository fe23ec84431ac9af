/*
 * Shrinks the finished drawing of the game's sign to each of Sizes and writes the results as PNG
 * into one icon file: a header, an entry for each size, then the pictures.
 */
namespace Movra.Art.Title;

/// <summary>The sign of the game as Windows shows it for the program: several sizes in one file.</summary>
static class ProgramIcon
{
    static readonly int[] Sizes = [16, 24, 32, 48, 256];

    public static Recipe Recipe => new("Emberline.ico", typeof(GameIcon), Write);

    static void Write(Stream file)
    {
        using var picture = Drawing.All.Single(drawing => drawing is { Atlas: "Title", Name: "Icon" }).Draw();
        var pictures = Sizes.Select(size =>
        {
            using var copy = picture.Resize(new SKSizeI(size, size), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
            return copy.Encode(SKEncodedImageFormat.Png, 100).ToArray();
        }).ToList();

        using var writer = new BinaryWriter(file);
        foreach (var number in (ReadOnlySpan<short>)[0, 1, (short)pictures.Count])
            writer.Write(number);
        // The first picture follows 6 bytes of header and 16 for each entry, so with five sizes it
        // starts at 86.
        var place = 6 + 16 * pictures.Count;
        foreach (var (size, content) in Sizes.Zip(pictures))
        {
            // 256 is written as 0. One plane of 32 bits.
            foreach (var number in (ReadOnlySpan<byte>)[(byte)size, (byte)size, 0, 0, 1, 0, 32, 0])
                writer.Write(number);
            writer.Write(content.Length);
            writer.Write(place);
            place += content.Length;
        }
        // Has to keep the order of the entries, whose places were added up in it.
        pictures.ForEach(writer.Write);
    }
}
