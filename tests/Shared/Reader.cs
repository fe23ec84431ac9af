using Movra.ControllersAndViews;
using Movra.Game.Gallery;
using Movra.Logic;
using Movra.Managers;

namespace Movra.Tests;

/// <summary>Reads what stands on the screen in every language on offer: where the English text fits and can be read, so do all others.</summary>
public sealed class Reader
{
    const float FrameLength = 0.1f;

    /// <summary>In pixels; capitals are two thirds of it high.</summary>
    const float Smallest = 13;

    /// <summary>English texts may be as small or cut off on purpose, such as the samples of a small picture.</summary>
    const float MuchSmaller = 0.85f, MuchLonger = 2;

    readonly Dictionary<Label, (float Size, float TooLong)> _english = [];
    readonly SortedSet<string> _faults = [];

    /// <summary>Letters are those that the game draws.</summary>
    public Reader() => Lettering.FollowLanguage();

    /// <summary>First with texts as they are written, then with the largest that a player can choose.</summary>
    public static IEnumerable<Language> InAllLanguages()
    {
        try
        {
            foreach (var growth in (float[])[1, CommonSettings.LargestText])
                foreach (var language in LanguageManager.GetSupportedLangugages().OrderBy(language => language != Language.English))
                {
                    (Label.Growth, GlobalPrefs_core.Instance.Language) = (growth, language);
                    yield return language;
                }
        }
        finally
        {
            (Label.Growth, GlobalPrefs_core.Instance.Language) = (1, Language.English);
        }
    }

    /// <summary>With every step that a scene can play.</summary>
    public void ReadInAll(IEnumerable<GalleryScene> scenes)
    {
        foreach (var scene in scenes)
        {
            GalleryScenes.Open(scene.Name);
            Frames(10);
            foreach (var steps in Scenes.FindAll<Steps>())
            {
                steps.Play.Clicked.Raise();
                Frames(50);
            }
            ReadInAll(scene.Name);
            Engine.Reset();
        }
    }

    public void ReadInAll(string place)
    {
        _english.Clear();
        foreach (var language in InAllLanguages())
        {
            Frames(2);
            Read(place, language);
        }
    }

    public void Read(string place, Language language)
    {
        foreach (var label in Scenes.FindAll<Label>().Where(label => label.Text.Length > 0))
        {
            var (setting, room, canvas) = (label.Setting, label.Rect.Size, Canvas.Of(label.Transform)!.Root);
            // What is drawn smaller as a whole, such as a card, is read where it is larger.
            var isPicture = canvas.Kind == CanvasKind.World || MathF.Abs(label.Transform.WorldScale.Y / canvas.Transform.WorldScale.Y - 1) > 0.01f;
            var size = isPicture ? Smallest : label.FittedSize * canvas.PixelsPerUnit;
            var tooLong = setting.SplitsWords ? room.X : MathF.Max(setting.Size.X - room.X, setting.Size.Y - room.Y);
            if (language == Language.English && Label.Growth == 1)
                _english[label] = (size, tooLong);
            var english = _english.GetValueOrDefault(label, (Smallest + 5, 0));
            if (size < Smallest && size < english.Size * MuchSmaller || tooLong > MathF.Max(english.TooLong, 0) + MuchLonger)
                _faults.Add($"{place}\t{language}\t{Label.Growth:0.0}\t{label.Owner.Transform.Parent?.Owner.Name}\t{size:0.0} px\t{tooLong:0} too long\t{label.Text}");
        }
    }

    public void AssertAllCanBeRead() => Assert.True(_faults.Count == 0, string.Join('\n', _faults));

    /// <summary>Chosen while they are shown, a language makes texts what they would be if the game had been started in it.</summary>
    public static void AssertAllFollowTheLanguage(IEnumerable<GalleryScene> scenes)
    {
        const Language other = Language.German;
        string[] stale = [.. scenes.SelectMany(scene =>
            TextsIn(scene, Language.English).Except(TextsIn(scene, other)).Select(text => $"{scene.Name}: {text}"))];
        Assert.True(stale.Length == 0, string.Join('\n', stale));

        static List<string> TextsIn(GalleryScene scene, Language first)
        {
            Engine.Reset();
            GlobalPrefs_core.Instance.Language = first;
            GalleryScenes.Open(scene.Name);
            Frames(20);
            GlobalPrefs_core.Instance.Language = other;
            Frames(3);
            return [.. Scenes.FindAll<Label>().Select(label => label.Text)];
        }
    }

    static void Frames(int count)
    {
        for (var i = 0; i < count; i++)
            Engine.Step(FrameLength);
    }
}
