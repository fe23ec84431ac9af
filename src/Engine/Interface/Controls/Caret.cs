using System.Numerics;

namespace Movra.Runtime;

/// <summary>The caret of an input field, and the ground behind selected letters.</summary>
sealed class Caret : Graphic
{
    const double BlinkSeconds = 0.53;
    const float Width = 1.6f;

    double _shownSince;
    bool _visible = true;

    public InputField Field { get; set; } = null!;

    /// <summary>Shows the caret anew: while one writes it doesn't blink.</summary>
    public void Refresh()
    {
        _shownSince = Time.RealNow;
        MarkDirty();
    }

    protected internal override void OnUpdate()
    {
        var visible = (int)((Time.RealNow - _shownSince) / BlinkSeconds) % 2 == 0;
        if (visible != _visible && Field.IsEditing)
            MarkDirty();
        _visible = visible;
    }

    protected internal override void Draw(CanvasMesh mesh)
    {
        if (!Field.IsEditing)
            return;
        var (texture, part) = TexturePages.White;
        var (label, editor) = (Field.TextLabel, Field.Editor);
        var window = Here((RectTransform)label.Transform.Parent!, ((RectTransform)label.Transform.Parent!).Area);
        for (var letter = editor.Start; letter < editor.End; letter++)
            mesh.AddQuad(texture, Here(label.Rect, label.CharacterArea(letter)).Intersect(window), part, Field.SelectionColour);
        if (_visible)
            mesh.AddQuad(texture, Here(label.Rect, label.CaretArea(editor.Caret)) with { Width = Width }, part, Field.CaretColour);

        Area Here(RectTransform from, Area area)
        {
            var corner = Transform.ToLocal(from.ToWorld(new Vector3(area.Min, 0)));
            return area with { X = corner.X, Y = corner.Y };
        }
    }
}
