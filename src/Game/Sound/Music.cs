using Movra.Managers;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>What is played in the menu and at the table.</summary>
static class Music
{
    static readonly string[] OfTheMenu = ["music/menu-letters", "music/menu-road"];
    static readonly string[] OfTheCamp = ["music/camp-embers", "music/camp-lullaby", "music/camp-song"];
    static readonly string[] OfTheWatch = ["music/watch-eyes", "music/watch-hunt", "music/watch-rounds", "music/watch-steps"];

    public static MusicLooper_Core BuildForMenu(SceneObject parent) => Build<MusicLooper_Core>(parent, OfTheMenu);
    public static CampMusicLooper BuildForCamp(SceneObject parent) => Build<CampMusicLooper>(parent, OfTheCamp);
    public static FightMusicLooper BuildForWatch(SceneObject parent) => Build<FightMusicLooper>(parent, OfTheWatch);

    static T Build<T>(SceneObject parent, string[] pieces) where T : MusicLooper_Core, new()
    {
        var music = new SceneObject("Music", parent);
        var source = music.Add<SoundSource>();
        return music.Add<T>(it => (it.audioSource, it.audioClips) = (source, [.. pieces.Select(Sounds.Get).OfType<SoundClip>()]));
    }
}
