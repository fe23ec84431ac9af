using Movra.Logic;
using Movra.Runtime;

namespace Movra.Managers;

/// <summary>Pictures among the files that the framework keeps for the player.</summary>
public static class TextureFiles
{
    extension(SaveDataHandler_core)
    {
        public static void SaveTextureToFile(Sprite? texture, string path)
        {
            if (texture != null && !string.IsNullOrEmpty(path))
                SaveDataHandler_core.SaveBytesArrayToFile(Sprites.Encode(texture), path);
        }

        /// <summary>Nothing when the file is missing or holds no picture.</summary>
        public static Sprite? LoadTextureFromFile(string path) =>
            SaveDataHandler_core.LoadBytesArrayFromFile(path, out _) is { } file ? Sprites.Decode(path, file) : null;
    }
}
