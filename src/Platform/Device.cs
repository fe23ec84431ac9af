/*
 * Gives the installation a random id: the first read takes it from a file in the data folder or,
 * if that is missing or empty, creates and stores one, and later reads come from memory.
 */
namespace Movra.Platform;

public static class Device
{
    const string FileName = "device";

    static string? _uniqueId;

    /// <summary>A random name that this installation keeps; it tells nothing about the machine or its owner.</summary>
    public static string UniqueId => _uniqueId ??= Load() ?? Create();

    static string? Load() =>
        File.Exists(DataFolder.File(FileName)) && File.ReadAllText(DataFolder.File(FileName)) is { Length: > 0 } id ? id : null;

    static string Create()
    {
        var id = Guid.NewGuid().ToString("N");
        try
        {
            // If this write fails, the id still serves until the program ends.
            DataFolder.Replace(DataFolder.File(FileName), System.Text.Encoding.ASCII.GetBytes(id));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            DevConsole.LogWarning($"This device gets a new name each time: {error.Message}");
        }
        return id;
    }
}
