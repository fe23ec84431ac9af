using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Logic.Cards;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>A location that the party may choose.</summary>
public sealed class LocationCardView : Component
{
    const float SelectedScale = 1.05f, ScaleTime = 0.2f;

    static readonly Vector4 _activeColor = Colours.Light, _inactiveColor = Colours.OffText;

    SceneObject _card = null!, _outlineImage = null!, _focusImage = null!;
    SceneObject? _face;
    UIOnClickEventDetector clickDetector = null!;

    public event Action<LocationCard>? OnLocationCardClicked;

    public LocationCard? LocationCardModel { get; private set; }
    public SelectableComponentUI SelectableComponentUI { get; private set; } = null!;

    public bool IsSelected
    {
        set
        {
            _outlineImage.SetActive(value);
            CardNameText?.Colour = value ? _activeColor : _inactiveColor;
            Tweens.Kill(this);
            Tween.To(() => _card.Transform.LocalScale, scale => _card.Transform.LocalScale = scale,
                new Vector3(value ? SelectedScale : 1), ScaleTime, this);
        }
    }

    /// <summary>The name stands before the other texts of the face.</summary>
    Label? CardNameText => _face?.GetInChildren<Label>(inactive: true);

    string MeaningOfSigns => $"{Texts.Locations.Firewood_Hint}\n{Texts.Locations.Creatures_Hint}"
        + (LocationCardModel is { IsRespite: true } ? $"\n{Texts.Locations.Respite_Hint}" : "");

    public static LocationCardView Build(SceneObject parent, string name)
    {
        var place = Ui.Node(parent, name);
        var card = Ui.Node(place, "Card");
        card.Add<Image>(image => image.Colour = Colours.Clear);
        return place.Add<LocationCardView>(it =>
        {
            it._card = card;
            (it._outlineImage, it._focusImage) = (CardFace.AddEdge(card, "CardChosen"), CardFace.AddEdge(card, "CardActive"));
            it._outlineImage.SetActive(false);
            it._focusImage.SetActive(false);
            it.clickDetector = card.Add<UIOnClickEventDetector>();
            it.SelectableComponentUI = card.Add<SelectableComponentUI>(node => node.CanBeClicked = false);
            card.Add<CardFocusFrame>(frame => frame.Frame = it._focusImage);
            var meaning = TextTooltipTrigger.Build(card, "");
            meaning.OnShow = () => meaning.SetMessage(it.MeaningOfSigns);
        });
    }

    /// <summary>Shows the card with its middle at a point of the window.</summary>
    public void Place(Vector2 middle, float width)
    {
        Rect.Place(0.5f, 0.5f, middle.X, middle.Y, CardFace.Size.X, CardFace.Size.Y);
        Transform.LocalScale = new Vector3(width / CardFace.Size.X);
    }

    public void Setup(LocationCard locationCard, LocationCardVisualData visualData)
    {
        LocationCardModel = locationCard;
        _face?.DestroyNow();
        _face = CardFace.AddLocation(_card, visualData.Face);
        _outlineImage.Transform.SetAsLastSibling();
        _focusImage.Transform.SetAsLastSibling();
    }

    public void RestoreDefaultState()
    {
        IsSelected = false;
        CardNameText?.Colour = _activeColor;
    }

    protected override void OnEnabled() => clickDetector.OnClick += OnClick;
    protected override void OnDisabled() => clickDetector.OnClick -= OnClick;

    void OnClick(SceneObject clicked) => OnLocationCardClicked?.Invoke(LocationCardModel!);
}
