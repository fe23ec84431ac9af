using Movra.ControllersAndViews;
using Movra.Managers;
using Movra.Platform;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>Every sound of the game; music fades in and out.</summary>
static class SoundBoard
{
    const float FadeTime = 2;

    public static void Build(SceneObject stage)
    {
        var window = Ui.Window(stage, "Sounds", 900);
        var music = stage.Add<SoundSource>(it => it.Loops = true);
        var columns = Ui.Row(window, "Columns", spacing: 24);
        AddList("effects", name => FxSingleton_core.Instance.PlayFx(name));
        AddList("music", name =>
        {
            (music.Clip, music.Volume) = (Sounds.Get($"music/{name}"), 0);
            music.Play();
            music.FadeTo(1, FadeTime);
        });
        Ui.Button(window, "Let the music fade", () => music.Run(iTweenUI.FadeSoundVolume(music, music.Volume, 0, FadeTime)));

        void AddList(string folder, Action<string> play)
        {
            var list = Ui.ScrollView(columns, height: 380);
            list.Owner.Growing();
            list.Content.Owner.Get<VerticalGroup>()!.Spacing = 6;
            foreach (var name in NamesIn(folder))
                Ui.Button(list.Content.Owner, name.Replace("SOUND_", ""), () => play(name), PlateSet.Outline, height: 34);
        }
    }

    static IEnumerable<string> NamesIn(string folder)
    {
        var path = Path.Combine(Assets.Folder, "sound", folder);
        return Directory.Exists(path) ? Directory.GetFiles(path).Select(file => Path.GetFileNameWithoutExtension(file)).Order() : [];
    }
}
