using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>The name of a place in the camp, which floats before its dice, with a note that says what the place does.</summary>
public sealed class CampSlotDescription : Component
{
    const float Height = 32, TitleSize = 19, DetailsWidth = 290, Margin = 3;

    static readonly Vector3 _offset = new(0, -0.2f, -0.5f);

    Label _titleText = null!, _detailsText = null!, _noEffectText = null!;
    SceneObject _titleView = null!, _detailsView = null!, _noEffectView = null!;
    Vector3 _positionAt3DWorld;
    bool _showDetails, _showNoEffect, _isFrontOfCamera;

    public event Action? EventClicked;

    public bool ShowDetails { set => Set(ref _showDetails, value); }

    /// <summary>Which end of the name the note below it keeps to: 0 for its left end, 1 for its right one.</summary>
    public float NoteAlignment { get; set; } = 0.5f;
    public bool ShowNoEffect { set => Set(ref _showNoEffect, value); }

    public static CampSlotDescription Build(SceneObject labels, string name)
    {
        var label = Ui.Column(labels, name, spacing: 4).Fitted();
        label.Rect.Place(0, 0, 0, 0, 0, 0);
        label.Rect.Pivot = new Vector2(0.5f, 1);
        label.Get<VerticalGroup>()!.Alignment = new Vector2(0.5f, 0);
        label.Get<VerticalGroup>()!.ExpandWidth = false;
        return label.Add<CampSlotDescription>(it =>
        {
            var title = Ui.Picture(label, "Gameplay/TagSlip", keepAspect: false);
            title.CatchesPointer = true;
            it._titleView = title.Owner.Sized(height: Height);
            it._titleView.Add<HorizontalGroup>(group => (group.Padding, group.Alignment) = (new Padding(14, 0), new Vector2(0.5f)));
            it._titleText = Ui.Text(it._titleView, "",
                new TextStyle { Size = TitleSize, Bold = true, Alignment = TextAlign.Centre, Roughness = 0.3f });
            it._titleText.Wrap = false;
            it._titleView.Add<Button>(button =>
            {
                button.Transition = Transition.None;
                button.Clicked.Bind(it.OnClicked);
            });
            it._noEffectView = Ui.Row(label, "No effect", padding: new Padding(14, 3));
            var slip = Ui.Picture(it._noEffectView, "Gameplay/TagSlip", keepAspect: false).Owner;
            slip.Add<LayoutElement>(element => element.IgnoreLayout = true);
            it._noEffectText = Ui.Text(it._noEffectView, $"<icon=UI/Warning> {Texts.CampActions.CampAction_NoEffect}",
                16, TextAlign.Centre);
            it._noEffectText.Colour = Colours.Amber;
            it._detailsView = Ui.Row(label, "Details", padding: new Padding(18, 11)).OnPlate("Note").Fitted(Fit.Unconstrained);
            it._detailsView.Rect.Place(0, 1, 0, 0, DetailsWidth, 0);
            it._detailsView.Add<LayoutElement>(element => element.IgnoreLayout = true);
            it._detailsView.Get<Image>()!.CatchesPointer = false;
            it._detailsText = Ui.Text(it._detailsView, "", new TextStyle { Size = 17, Bold = true });
            it._detailsText.Colour = Colours.Ink;
            it._detailsText.Owner.Growing();
        });
    }

    public void Setup(Vector3 positionAt3DWorld)
    {
        _positionAt3DWorld = positionAt3DWorld;
        Refresh();
    }

    public void SetDetails(Text title, Text details) => (_titleText.Words, _detailsText.Words) = (title, details);

    public void OnClicked() => EventClicked?.Invoke();

    /// <summary>While the name was hidden, the camera has gone on.</summary>
    protected override void OnEnabled() => Refresh();
    protected override void OnLateUpdate() => Refresh();

    void Set(ref bool field, bool value)
    {
        if (field == value)
            return;
        field = value;
        Refresh();
    }

    void Refresh()
    {
        if (Camera.Main is not { } camera || Transform.Parent is not RectTransform parent)
            return;
        var pixel = camera.WorldToScreen(_positionAt3DWorld + _offset);
        _isFrontOfCamera = pixel.Z > 0;
        if (_isFrontOfCamera && parent.FromScreen(pixel.AsVector2()) is { } point)
            Rect.AnchoredPosition = Vector2.Max(point - parent.Area.Min,
                new Vector2(AdventurersView.ColumnWidth + Margin + Rect.Width / 2, Rect.Height + Margin));
        _titleView.SetActive(_isFrontOfCamera);
        _noEffectView.SetActive(_isFrontOfCamera && _showNoEffect);
        var wasOpen = _detailsView.ActiveSelf;
        _detailsView.SetActive(_isFrontOfCamera && _showDetails);
        if (!_detailsView.ActiveSelf)
            return;
        if (!wasOpen)
        {
            // Over the names of other places.
            Transform.SetAsLastSibling();
            _detailsView.Rect.SetSize(Axis.Horizontal, DetailsWidth * Label.Growth);
            Layout.RebuildNow(_detailsView.Rect);
        }
        PlaceDetails();
    }

    /// <summary>Below the name, or beside it where the window ends. Nothing that lies over the camp covers it.</summary>
    void PlaceDetails()
    {
        const float gap = 5;
        var (note, left, top) = (_detailsView.Rect, Rect.AnchoredPosition.X - Rect.Width / 2, Rect.AnchoredPosition.Y);
        var place = top - Rect.Height - gap > note.Height
            ? new Vector2(NoteAlignment * (Rect.Width - note.Width), -Rect.Height - gap)
            : new Vector2(-gap - note.Width, 0);
        note.AnchoredPosition = Vector2.Max(place, new Vector2(AdventurersView.ColumnWidth + gap - left, note.Height + gap - top));
    }
}
