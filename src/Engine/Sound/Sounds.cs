using Movra.Platform;

namespace Movra.Runtime;

/// <summary>The sounds in "content/sound", by folder and name such as "effects/SOUND_CLICK" or "music/loop-fire".</summary>
public static class Sounds
{
    static readonly string[] Endings = [".wav", ".qoa", ".ogg"];
    static readonly Dictionary<string, SoundClip?> Known = [];

    /// <summary>Null for a missing sound, which is reported once.</summary>
    public static SoundClip? Get([ContentName("sound/")] string path)
    {
        if (!Known.TryGetValue(path, out var clip))
            Known[path] = clip = Open(path);
        return clip;
    }

    /// <summary>Plays a sound once, over all others.</summary>
    public static void Play(SoundClip? clip, float volume = 1, float pitch = 1)
    {
        if (clip != null && volume > 0)
            Devices.Audio.Play(clip.NextTake(), volume, pitch);
    }

    static SoundClip? Open(string path)
    {
        foreach (var ending in Endings)
            if (Path.Combine(Assets.Folder, "sound", path + ending) is var file && File.Exists(file))
                return new SoundClip(Path.GetFileName(path), file);
        DevConsole.LogWarning($"The sound {path} is missing.");
        return null;
    }
}
