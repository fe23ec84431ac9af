using System.Globalization;
using System.Numerics;
using System.Text.RegularExpressions;
using Movra.Logic;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>
/// A label with pictures that are named without their atlas, &lt;icon=Fire&gt;, and with things made from templates,
/// &lt;prefab=Ember&gt;, which stand among the letters as well.
/// </summary>
public partial class TextWithIcon_Core : Label
{
    const string Thing = "prefab:", NoBreak = "\u00A0";

    static readonly Sprite Nothing = new("", 1, 1, texture: 0);

    /// <summary>The things by their place among all tags of the text.</summary>
    readonly SortedDictionary<int, RectTransform> _things = [];
    readonly Dictionary<int, Vector4> _colours = [];
    string textWithIcons = "";

    /// <summary>The atlases in which pictures are looked for, in this order. A picture may also be named with its atlas.</summary>
    public List<string> spriteAtlasses { get; } = [SpritesManager_core.UIAtlasName];

    /// <summary>What the paths of all templates begin with.</summary>
    public string prefabPath { get; set; } = "";

    /// <summary>Takes the word before a picture to the next line with it.</summary>
    public bool forbidIconAtStartOfLine { get; set; }

    /// <summary>Whether there are blanks round each picture, and how many.</summary>
    public bool defaultSpacing { get; set; }
    public int iconSpacing { get; set; } = 1;

    /// <summary>The size of pictures; 1 is as high as the letters.</summary>
    public float imageScalingFactor { get; set; } = 1;

    public override string Text { get => textWithIcons; set => SetText(value); }

    public string GetText() => textWithIcons;

    public void SetText(string text)
    {
        text ??= "";
        if (GlobalPrefs_core.Instance.IsAsianLanguageExeptKoreanSet)
            text = EasternLines.Break(text);
        if (textWithIcons == text)
            return;
        textWithIcons = text;
        MakeThings();
        base.Text = InOwnTags();
    }

    /// <summary>Looks for all pictures and templates again, after a change of atlases, paths or sizes.</summary>
    public void RefreshIcons()
    {
        MakeThings();
        Write(InOwnTags());
        SetAnew();
    }

    /// <summary>The same with all of them as they were at first.</summary>
    public void ClearAllIcons()
    {
        _colours.Clear();
        RefreshIcons();
    }

    /// <summary>The things among the letters. Pictures are drawn by the label itself.</summary>
    public List<RectTransform> GetIconTransforms() => [.. _things.Values];

    /// <summary>Holds for other texts too, until all colours are taken back.</summary>
    /// <param name="index">Counts the tags of the text.</param>
    public void SetIconColor(int index, byte red, byte green, byte blue, byte alpha)
    {
        _colours[index] = new Vector4(red, green, blue, alpha) / byte.MaxValue;
        Write(InOwnTags());
    }

    public void ResetAllColors()
    {
        _colours.Clear();
        Write(InOwnTags());
    }

    protected override Sprite FindIcon(string name)
    {
        if (ThingOf(name) is { } thing)
            return new Sprite(name, (int)thing.Width, (int)thing.Height, texture: 0);
        foreach (var atlas in spriteAtlasses)
            if (SpritesManager_core.GetSprite(name, atlas) is { } sprite)
                return sprite;
        return Sprites.Exists(name) ? Sprites.Get(name) : Nothing;
    }

    /// <summary>Letters have their places now, and things follow them.</summary>
    protected override void OnLateUpdate()
    {
        if (_things.Count == 0)
            return;
        foreach (var (picture, area, _) in Setting.Icons)
            if (ThingOf(picture.Name) is { } thing)
            {
                var place = ToOwnSpace(area);
                thing.LocalPosition = new Vector3(place.At(0.5f, 0.5f), 0);
                thing.LocalScale = new Vector3(place.Height / thing.Height);
            }
    }

    RectTransform? ThingOf(string picture) => picture.StartsWith(Thing, StringComparison.Ordinal)
        && int.TryParse(picture.AsSpan(Thing.Length), out var index) ? _things.GetValueOrDefault(index) : null;

    void MakeThings()
    {
        foreach (var thing in _things.Values)
            thing.Owner.Destroy();
        _things.Clear();
        foreach (var (index, tag) in prefabOrIconRegex.Matches(textWithIcons).Index())
            if (IsThing(tag) && Templates.Create(prefabPath + NameIn(tag), Owner) is { } thing)
            {
                thing.Rect.Pivot = new Vector2(0.5f);
                _things[index] = thing.Rect;
            }
    }

    /// <summary>The same text as the label itself understands it.</summary>
    string InOwnTags()
    {
        var index = 0;
        var text = forbidIconAtStartOfLine ? BlanksBeforeIcon.Replace(textWithIcons, NoBreak) : textWithIcons;
        return prefabOrIconRegex.Replace(text, tag =>
        {
            var picture = $"<icon={(IsThing(tag) ? $"{Thing}{index}" : NameIn(tag))}>";
            if (imageScalingFactor != 1)
                picture = string.Create(CultureInfo.InvariantCulture, $"<size={imageScalingFactor * 100}%>{picture}</size>");
            if (_colours.TryGetValue(index, out var colour))
                picture = $"<color=#{ImageProcessing.RGB2Hex(colour)}>{picture}</color>";
            index++;
            if (!defaultSpacing)
                return picture;
            var end = tag.Index + tag.Length;
            var isBeforeStop = end < text.Length && text[end] is '.' or ',';
            return Blanks(iconSpacing) + picture + Blanks(isBeforeStop ? iconSpacing / 2 : iconSpacing);
        });
    }

    string Blanks(int count) => string.Concat(Enumerable.Repeat(forbidIconAtStartOfLine ? NoBreak : " ", Math.Max(0, count)));

    static bool IsThing(Match tag) => tag.Groups["thing"].Success;
    static string NameIn(Match tag) => tag.Groups["name"].Value.Trim();

    [GeneratedRegex(@"<\s*((?<thing>prefab)|icon)\s*=(?<name>[a-z A-Z0-9\\_/]+)>")]
    private static partial Regex prefabOrIconRegex { get; }

    [GeneratedRegex(@" +(?=<\s*(prefab|icon)\s*=)")]
    private static partial Regex BlanksBeforeIcon { get; }
}
