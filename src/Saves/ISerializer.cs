/*
 * Turns objects into text and back; reading may give the default.
 */
namespace Movra.Saves;

public interface ISerializer
{
    string Serialize<T>(T data);
    T? Deserialize<T>(string text);
}
