using System.Numerics;
using Movra.ControllersAndViews;
using Movra.ControllersAndViews.AnimationSequence;
using Movra.ControllersAndViews.AnimationSequence.ASEDefinitionsV1;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>
/// The place of a die in a panel, on a card or in the camp, with the die that belongs there. Other dice fly from it, and its own flies in from
/// theirs.
/// </summary>
public abstract class DiceOnBoardTemplate : Component, IDiceOnBoard
{
    const float SoftLightTime = 0.4f;

    /// <summary>The part of its room that a die takes in a panel.</summary>
    const float Filled = 0.9f;

    /// <summary>
    /// On the board a die leans back, in degrees, so that the side that counts looks at the player: the camera sees a flat one mostly from
    /// the front. Its lower edge then stands in the wood.
    /// </summary>
    const float LeanOnBoard = 40, LiftOnBoard = 0.05f;

    /// <summary>What moves, grows and turns in a flight. The meshes are below it.</summary>
    public FlyingDie Container { get; private set; } = null!;

    /// <summary>Where the die rests.</summary>
    public Transform DiceContainerParentTransform { get; private set; } = null!;
    public Transform DiceObjectTransform => Container.Transform;
    public Vector3 DiceContainerScale => Container.Transform.LocalScale;

    protected abstract Quaternion CurrentDiceRotation { get; }

    protected abstract void OnClicked();

    /// <summary>Lets this die fly from the place of another one to its own.</summary>
    /// <param name="inverseRotation">Whether the other one turns its mesh and its value at once, as the rolled dice do.</param>
    public IAnimationSequenceElement_core GetMoveDiceAnimation(IDiceOnBoard source, bool inverseRotation, Ease? ease = null) =>
        ASECreator_core.Create(() => FlyFrom(source, inverseRotation, ease))!;

    /// <summary>Puts the die back at its place, unless it is on its way there.</summary>
    public void Rest()
    {
        if (!Container.IsFlying)
            Container.Land();
    }

    /// <summary>Lets the light of the die go out.</summary>
    public void FadeDiceLight(float seconds) => FadeLight(Container.Brightness, 0, seconds);

    /// <summary>Makes an object the place of a die: a rectangle in a panel or on a card, or a marker on the board.</summary>
    protected static T Build<T>(SceneObject place, Action<T, SceneObject> addMeshes) where T : DiceOnBoardTemplate, new() => Builders.Build(() =>
    {
        var home = new SceneObject("Home", place).Transform;
        if (place.Transform is RectTransform)
        {
            place.Add<Showcase>();
            home.LocalEuler = new Vector3(-90, 0, 0);
        }
        else
            (home.LocalPosition, home.LocalEuler) = (new Vector3(0, LiftOnBoard, 0), new Vector3(-LeanOnBoard, 0, 0));
        var container = new SceneObject("Die", home.Owner);
        place.Add<Clickable3D>();
        return place.Add<T>(it =>
        {
            addMeshes(it, container);
            (it.DiceContainerParentTransform, it.Container) = (home, container.Add<FlyingDie>());
        });
    });

    protected override void OnCreated() => Owner.Get<Clickable3D>()!.OnClicked += _ => OnClicked();

    /// <summary>In the world dice keep their size, in a panel they fill their room.</summary>
    protected void FitToRoom(float widthOfDie)
    {
        if (Transform is not RectTransform rect)
            return;
        DiceContainerParentTransform.LocalPosition = new Vector3(rect.Area.Centre, 0);
        DiceContainerParentTransform.LocalScale = new Vector3(Math.Min(rect.Width, rect.Height) * Filled / widthOfDie);
    }

    protected void SwitchLight(bool on)
    {
        Tweens.Kill(Container.Owner);
        Container.Brightness = on ? 1 : 0;
    }

    protected void FadeLightIn() => FadeLight(0, 1, SoftLightTime);

    void FadeLight(float from, float to, float seconds)
    {
        Tweens.Kill(Container.Owner);
        Container.Brightness = from;
        Tween.Value(from, to, seconds, light => Container.Brightness = light, Container.Owner).Ease(Eases.Linear);
    }

    Tween FlyFrom(IDiceOnBoard source, bool inverseRotation, Ease? ease)
    {
        var (die, from) = (Container.Transform, source.DiceObjectTransform);
        var rotation = from.Rotation * (inverseRotation ? Quaternion.Inverse(CurrentDiceRotation) : Quaternion.Identity);
        die.SetParent(source.DiceContainerParentTransform);
        (die.Position, die.Rotation, die.LocalScale) = (from.Position, rotation, source.DiceContainerScale);
        return Container.FlyTo(DiceContainerParentTransform, ease: ease);
    }
}
