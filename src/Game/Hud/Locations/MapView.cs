using System.Numerics;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>The location of this night, which has the window to itself.</summary>
public sealed partial class MapView : Component
{
    const float LOCATION_IMAGE_ANIMATION_SCALE = 1.2f;

    readonly LocationsCardsVisualDataSet _locationsCardsVisualDataSet = new();
    SceneObject _blackBackgroundView = null!, _mainView = null!, _firewoodModifierView = null!;
    CanvasGroup _blackBackgroundCanvasGroup = null!, _mainViewCanvasGroup = null!;
    Image _locationImage = null!;
    Label _titleLabel = null!, _nameLabel = null!, _detailsLabel = null!, _firewoodModifierLabel = null!, _creatureCountLabel = null!;
    LocationBackgroundFadeHelper? _locationBackgroundFadeHelper;
    LocationCard? _shown;
    Sprite? _pictureBefore;

    public bool IsShown => _shown != null;

    public void Show(LocationCard location, int round, int roundsCount, bool isActivationExpected)
    {
        if (_shown == location)
            return;
        _shown = location;
        _locationBackgroundFadeHelper = new(_blackBackgroundView, _blackBackgroundCanvasGroup, _mainView, _mainViewCanvasGroup,
            AnimationConsts.LocationImageAppearDuration);
        _locationBackgroundFadeHelper.Show();

        var visualData = _locationsCardsVisualDataSet.GetLocationVisualData(location.Id);
        if (_locationImage.Sprite == null)
            PrepareNextPicture(visualData.Image);
        if (_locationImage.Sprite != visualData.Image)
            (_pictureBefore, _locationImage.Sprite) = (_locationImage.Sprite, visualData.Image);
        _titleLabel.Words = $"{Texts.Locations.Location} {round}<size=18>/{roundsCount}</size>";
        (_nameLabel.Words, _detailsLabel.Words) = (visualData.LocalizedName, visualData.RuleOn(round));
        _firewoodModifierLabel.Text = $"{location.FirewoodModifier:+0;−0;±0}";
        _firewoodModifierView.SetActive(round > 1);
        _creatureCountLabel.Text = $"{location.CreatureCount}";
        Approach(isActivationExpected ? Eases.InOutCubic : Eases.OutCubic);
    }

    public void Hide()
    {
        if (_shown == null)
            return;
        _shown = null;
        _locationBackgroundFadeHelper?.Hide();
        if (_pictureBefore != null)
            Sprites.Release(_pictureBefore);
        _pictureBefore = null;
    }

    /// <summary>While the board loads nobody notices how long it takes.</summary>
    static void PrepareNextPicture(Sprite first)
    {
        first.Await();
        Sprites.MakeRoomLikeThatOf(first);
    }

    void Approach(Ease ease)
    {
        var picture = _locationImage.Transform;
        Tweens.Kill(_locationImage);
        picture.LocalScale = Vector3.One;
        Tween.To(() => picture.LocalScale, scale => picture.LocalScale = scale, new Vector3(LOCATION_IMAGE_ANIMATION_SCALE),
            AnimationConsts.LocationImageScaleDuration, _locationImage).Ease(ease);
    }
}
