/*
 * Checks how tutorial elements are registered by name and how they show and hide things.
 * TutorialID_core enters an element in the static TutorialElements under the name its creator
 * gives, and takes it out when it is destroyed; the first tests follow that entry through doubles,
 * replacements and late names. The last two turn animated changes round before they have ended.
 * Dispose empties the registry, since its entries would otherwise reach the next test.
 */
using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Platform;

namespace Movra.Tests;

public sealed class TutorialElementTests : EngineTest
{
    /// <summary>
    /// Has its id from the start but reports itself as not ready until IsKnown is set, which holds
    /// back the registration.
    /// </summary>
    sealed class LateName : ATutorialIdCreator_core
    {
        public bool IsKnown;
        public override string GetTutorialID() => "late";
        public override bool IsObjectInitializated() => IsKnown;
    }

    public override void Dispose()
    {
        TutorialID_core.TutorialElements.Clear();
        base.Dispose();
    }

    [Fact]
    public void A_name_belongs_to_whoever_took_it_first()
    {
        var errors = new List<string>();
        void Listen(LogLevel level, string text) => errors.Add(text);
        DevConsole.Logged += Listen;
        var (first, second) = (Named("fire"), Named("fire"));
        DevConsole.Logged -= Listen;

        Assert.Equal(["TutorialElements contains key fire"], errors);
        // The second one counts as initialised although the name went to the first, so it doesn't
        // try again and log the error once more.
        Assert.True(second.TryInit());
        second.Owner.DestroyNow();
        // Destroying the loser must not remove an entry that points to another element.
        Assert.Same(first.element, TutorialID_core.Find("fire"));
        first.Owner.DestroyNow();
        Assert.Empty(TutorialID_core.TutorialElements);
    }

    [Fact]
    public void An_element_that_took_over_a_name_keeps_it()
    {
        var old = Named("fire");
        var view = new SceneObject("View").Add<TutorialVisualElementsArray_core>();
        // Overwrites the entry directly; the old owner must then notice that it is no longer its
        // own and leave it.
        TutorialID_core.TutorialElements["fire"] = view;
        old.Owner.DestroyNow();
        Assert.Same(view, TutorialID_core.Find("fire"));
    }

    [Fact]
    public void A_name_may_come_later_and_while_the_element_is_hidden()
    {
        var place = new SceneObject("Card");
        var name = place.Add<LateName>();
        var element = place.Add<TutorialVisualElementsArray_core>();
        var id = place.Add<TutorialID_core>(it => it.Setup(element, name));
        Frames(3);
        Assert.False(id.TryInit());

        place.SetActive(false);
        Frames(1);
        place.SetActive(true);
        Frames(1);
        // Being hidden and shown again neither registers the name too early nor ends the waiting:
        // one frame after IsKnown is set, the element is found.
        Assert.Null(TutorialID_core.Find("late"));
        name.IsKnown = true;
        Frames(1);
        Assert.Same(element, TutorialID_core.Find("late"));
    }

    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    [InlineData(true, true)]
    public void Objects_fade_if_they_can(bool canFade, bool animated)
    {
        var thing = new SceneObject("Arrow", flat: true);
        var layout = canFade ? thing.Add<LayoutAnimation>() : null;
        var element = new SceneObject("Element").Add<TutorialEnableDisableObject_core>(it => it.objectToDisable = thing);

        element.Disable(animated);
        // It stays active for a fade just when it has a LayoutAnimation and animation is asked
        // for; otherwise it goes at once.
        Assert.Equal(canFade && animated, thing.ActiveSelf);
        Frames(25);
        Assert.False(thing.ActiveSelf);

        element.Enable(animated);
        Assert.True(thing.ActiveSelf);
        Frames(10);
        element.Disable(animated);
        Frames(10);
        // The fade out has run for 10 frames and is still pending. Enabling must cancel it, or its
        // end would switch the thing off later.
        element.Enable(animated);
        Frames(30);
        Assert.True(thing.ActiveSelf);
        Assert.Equal(1, layout?.GroupAlpha ?? 1);
    }

    /// <summary>
    /// A time of 0.4 seconds is 20 frames, so 10 frames are halfway; a time of 0 must reach the
    /// same end without any transition.
    /// </summary>
    [Theory]
    [InlineData(0.4f)]
    [InlineData(0)]
    public void A_colour_that_changes_back_halfway_stays(float changeTime)
    {
        var mesh = new SceneObject("Stone").Add<ChangeMeshColor_core>();
        var element = new SceneObject("Element").Add<TutorialChangeMeshColor_core>(it =>
            (it.changeMeshColor, it.changeTime) = (mesh, changeTime));
        element.Disable(animated: true);
        Frames(10);
        element.Enable(animated: true);
        Frames(30);
        Assert.Equal((true, Vector4.UnitW), (mesh.Owner.ActiveSelf, mesh.GetColor()));
        element.Disable(animated: true);
        Frames(30);
        Assert.Equal((false, Vector4.Zero), (mesh.Owner.ActiveSelf, mesh.GetColor()));
    }

    static TutorialID_core Named(string name) => Builders.Build(() =>
    {
        var place = new SceneObject(name);
        // The creator is added and named while the arguments are evaluated, so the name is known
        // before Setup runs.
        return place.Add<TutorialID_core>(it => it.Setup(
            place.Add<TutorialVisualElementsArray_core>(),
            place.Add<TutorialIDCreatorConst_core>(creator => creator.tutorialID = name)));
    });
}
