using System.Numerics;
using SkiaSharp;

namespace Movra.Runtime;

public enum VerticalAlign { Top, Middle, Bottom }

/// <summary>Shows a text, with tags and small pictures in it. See <see cref="TextStyle"/> for what its properties mean.</summary>
public class Label : Painted, ILayoutItem
{
    /// <summary>A text that needs a hair more than its room still fits: sizes are rounded.</summary>
    const float Tolerance = 0.5f;

    /// <summary>Larger letters are read without help.</summary>
    const float LargestReading = 30;

    static float _growth = 1;

    string _text = "";
    Text? _words;
    TextStyle _style = new();
    VerticalAlign _vertical = VerticalAlign.Middle;
    bool _wrap = true, _bestFit, _canGrow = true;
    float _minSize = 10, _maxSize = 40;

    TextLayout? _setting;
    Vector2 _room;
    float? _preferredWidth;

    /// <summary>How many times as large as written texts on the screen are, as far as there is room for it. Titles stay as they are.</summary>
    public static float Growth
    {
        get => _growth;
        set
        {
            if (_growth == value)
                return;
            _growth = value;
            Scenes.FindAll<Label>(inactive: true).ForEach(label => label.SetAnew());
        }
    }

    /// <summary>What is read now. Set it for what is the same in every language, else <see cref="Words"/>.</summary>
    public virtual string Text
    {
        get => _text;
        set
        {
            _words = null;
            Write(value ?? "");
        }
    }

    /// <summary>A text that follows the language.</summary>
    public Text Words
    {
        get => _words ?? Text;
        set
        {
            Text = value.ToString();
            _words = value;
        }
    }

    public TextStyle Style
    {
        get => _style;
        set
        {
            if (_style == value)
                return;
            _style = value;
            SetAnew();
        }
    }

    public float Size { get => _style.Size; set => Style = _style with { Size = value }; }
    public TextAlign Alignment { get => _style.Alignment; set => Style = _style with { Alignment = value }; }
    public VerticalAlign VerticalAlignment { get => _vertical; set => Set(ref _vertical, value); }

    /// <summary>Whether lines break at the edge of the rectangle.</summary>
    public bool Wrap { get => _wrap; set => Set(ref _wrap, value); }

    /// <summary>Takes the largest size between the two that fits the rectangle.</summary>
    public bool BestFit { get => _bestFit; set => Set(ref _bestFit, value); }
    public float MinSize { get => _minSize; set => Set(ref _minSize, value); }
    public float MaxSize { get => _maxSize; set => Set(ref _maxSize, value); }

    /// <summary>Off for a line whose room is just as high as the text is written: else it would ask for the width of larger letters.</summary>
    public bool CanGrow { get => _canGrow; set => Set(ref _canGrow, value); }

    /// <summary>The size in use.</summary>
    public float FittedSize { get; private set; }

    /// <summary>The text as it is set now, with the places of lines and letters.</summary>
    public TextLayout Setting
    {
        get
        {
            var room = Rect.Size;
            if (_setting == null || (_bestFit || Grows) && room != _room || _wrap && room.X != _room.X)
            {
                _room = room;
                FittedSize = _bestFit ? FindSize(_minSize, Grown(_maxSize)) : FindSize(_style.Size, Grown(_style.Size));
                _setting = SetIn(FittedSize);
                MarkStale();
            }
            return _setting;
        }
    }

    public int LayoutPriority => 0;

    /// <summary>To be called when texts read differently: the language has changed, or a value in them.</summary>
    public static void ReadAllAgain()
    {
        foreach (var label in Scenes.FindAll<Label>(inactive: true))
            if (label._words is { } words)
                label.Words = words;
    }

    /// <summary>The room of a character of <see cref="TextLayout.Text"/> in the label's own space.</summary>
    public Area CharacterArea(int character) => ToOwnSpace(Setting.CharacterArea(character));

    /// <summary>Where a caret stands before a character.</summary>
    public Area CaretArea(int character) => ToOwnSpace(Setting.CaretAt(character));

    /// <summary>The character before which a caret set at a point of the label's own space stands.</summary>
    public int CharacterAt(Vector2 point)
    {
        var origin = ToOwnSpace(default);
        return Setting.CharacterAt(new Vector2(point.X - origin.X, origin.Y - point.Y));
    }

    /// <summary>How wide a text would be in this label's style on one line.</summary>
    public float MeasureWidth(string text) => Lay(text, _style).Size.X;

    float ILayoutItem.MinSize(Axis axis) => -1;
    float ILayoutItem.FlexibleSize(Axis axis) => -1;

    float ILayoutItem.PreferredSize(Axis axis)
    {
        if (axis == Axis.Horizontal)
            return _preferredWidth ??= MathF.Ceiling(Lay(_text, _style with { Size = Grown(_style.Size) }).Size.X);
        // A text that fits itself to its room would else never ask for more.
        var setting = Setting;
        return MathF.Ceiling((_bestFit || Grows ? SetIn(Grown(_bestFit ? _maxSize : _style.Size)) : setting).Size.Y);
    }

    protected internal override void Draw(CanvasMesh mesh)
    {
        if (_text.Length == 0)
            return;
        base.Draw(mesh);
        if (Waits)
            return;
        foreach (var (sprite, area, colour) in Setting.Icons)
            if (sprite.IsReady)
                mesh.AddQuad(sprite.Texture, ToOwnSpace(area), new Area(0, 0, 1, 1), colour ?? Colour);
            else
                DrawLater();
    }

    protected override Area PaintedArea =>
        _text.Length == 0 ? default : ToOwnSpace(Setting.Bounds).Grown(Overhang, Overhang, Overhang, Overhang);

    // Plain letters are painted white and coloured when drawn, so that a fading label is not painted anew.
    protected override void Paint(SKCanvas canvas) => Setting.Paint(canvas, Overhang - Setting.Bounds.X, Overhang,
        Setting.HasColours ? Colour with { W = 1 } : Colours.White);

    protected override Vector4 DrawnColour => Setting.HasColours ? new Vector4(1, 1, 1, Alpha) : Colour;

    protected override void OnColourChanged()
    {
        if (_setting is { HasColours: true })
            Repaint();
    }

    float Overhang => FittedSize * TextLayout.Overhang + _style.Outline;

    /// <summary>The picture for what a tag says.</summary>
    protected virtual Sprite FindIcon(string name) => Sprites.Get(name);

    TextLayout Lay(string text, TextStyle style, float? width = null) => new(text, style, width, FindIcon);

    TextLayout SetIn(float size) => Lay(_text, _style with { Size = size }, _wrap ? Math.Max(1, _room.X + Tolerance) : null);

    bool Grows => _growth > 1 && _canGrow && _style.Size <= LargestReading && Canvas.Of(Transform)?.Root.Kind is not (null or CanvasKind.World);

    float Grown(float size) => Grows ? size * _growth : size;

    /// <summary>The largest size between two that fits; the smaller one if none does.</summary>
    float FindSize(float fits, float tooLarge)
    {
        const float precision = 0.25f;
        if (tooLarge <= fits)
            return fits;
        if (Fits(tooLarge))
            return tooLarge;
        while (tooLarge - fits > precision)
        {
            var middle = (fits + tooLarge) / 2;
            if (Fits(middle))
                fits = middle;
            else
                tooLarge = middle;
        }
        return fits;
    }

    bool Fits(float size)
    {
        var setting = SetIn(size);
        // A line that doesn't break may be longer than what is seen of it, as in a field to write in.
        return (setting.Size.X <= _room.X + Tolerance || !_bestFit && !_wrap) && setting.Size.Y <= _room.Y + Tolerance && !setting.SplitsWords;
    }

    /// <summary>Turns a place in the text, y down, into one on the label, y up.</summary>
    protected Area ToOwnSpace(Area area)
    {
        var (room, size) = (Rect.Area, Setting.Size);
        var top = room.Y + room.Height - (room.Height - size.Y) * ((int)_vertical / 2f);
        var left = _wrap ? room.X : room.X + (room.Width - size.X) * ((int)Alignment / 2f);
        return area with { X = left + area.X, Y = top - area.Y - area.Height };
    }

    /// <summary>Puts what is read into other letters or tags. It goes on following the language, if it does.</summary>
    protected void Write(string text)
    {
        if (_text == text)
            return;
        _text = text;
        SetAnew();
    }

    protected void SetAnew()
    {
        (_setting, _preferredWidth) = (null, null);
        Layout.MarkDirty(Transform);
        Repaint();
    }

    void Set<T>(ref T field, T value) where T : struct
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        SetAnew();
    }
}
