/*
 * Checks the helpers that animate interface elements, and with them colour conversion and object
 * pooling. Routines are handed to Routines.Run or started by the helper itself, and Frames then
 * moves time on by 0.02 s a frame, so 20 frames are 0.4 s. Many tests start a second animation
 * while the first still runs, because the rules about which one wins, and whose callback is heard,
 * are the easiest to break. Each test instance gets its own box and its own list of callbacks.
 */
using System.Collections;
using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Core.Support;
using Movra.Managers;
using static Movra.ControllersAndViews.AnimationHelper_core;

namespace Movra.Tests;

/// <summary>What windows do with their pictures: fade, move, turn and count them.</summary>
public sealed class AnimationHelperTests : InterfaceTest
{
    readonly SceneObject _box;
    readonly List<string> _ends = [];

    public AnimationHelperTests() => _box = Box("box", 0, 0, 40, 40);

    [Theory]
    [InlineData(0.5f, EaseType.Linear, 0.5f)]
    [InlineData(0.5f, EaseType.EaseIn, 0.25f)]
    [InlineData(0.5f, EaseType.EaseOut, 0.75f)]
    [InlineData(0.25f, EaseType.EaseInOut, 0.15625f)]
    [InlineData(1.5f, EaseType.EaseOut, 1)]
    public void Time_is_eased(float time, EaseType type, float eased) => Assert.Equal(eased, EvaluateTime(time, type));

    [Fact]
    public void The_last_fade_that_is_asked_for_counts()
    {
        var group = _box.Add<CanvasGroup>();
        Routines.Run(iTweenUI.FadeCanvasGroupToAlpha(group, 0, 1, onFinished: () => _ends.Add("out")));
        Frames(20);
        Assert.Equal(0.6f, group.Alpha, 0.05f);
        Routines.Run(iTweenUI.FadeCanvasGroupToAlpha(group, 1, 0.2f, onFinished: () => _ends.Add("in")));
        Frames(60);
        // The replaced fade no longer touches the opacity but still calls back when its own second
        // is over, which is why "out" comes after "in".
        Assert.Equal((1f, "in, out"), (group.Alpha, string.Join(", ", _ends)));
        Routines.Run(iTweenUI.FadeCanvasGroupToAlpha(group, 1, 5, onFinished: () => _ends.Add("at once")));
        // No frame passes before this check: with the opacity already at its target, the callback
        // comes within Run despite the five seconds asked for.
        Assert.Equal("at once", _ends[^1]);
    }

    [Fact]
    public void What_is_called_back_while_it_fades_stays()
    {
        var layout = _box.Add<LayoutAnimation>();
        FadeCanvasGroupSLayout(layout, 1, visible: false, () => _ends.Add("gone"));
        Frames(20);
        FadeCanvasGroupSLayout(layout, 0.2f, visible: true, () => _ends.Add("back"));
        Frames(60);
        // Unlike the canvas group fade above, the replaced fade stays silent here. Its end would
        // also have switched the box off.
        Assert.Equal((true, 1f, "back"), (_box.ActiveSelf, layout.GroupAlpha, string.Join(", ", _ends)));
        FadeCanvasGroupSLayout(layout, 0.2f, visible: false);
        Frames(20);
        Assert.False(_box.ActiveSelf);
    }

    [Fact]
    public void A_thing_fades_and_takes_its_last_colour_while_it_moves()
    {
        var layout = _box.Add<LayoutAnimation>();
        layout.Animate(0.4f, 0, () => _box.Rect.AnchoredPosition = new(100, 0));
        ChangeSLayoutColour(layout, 0.4f, Colours.Black);
        Frames(5);
        FadeCanvasGroupSLayout(layout, 0.1f, visible: false);
        FadeCanvasGroupSLayout(layout, 0.1f, visible: true);
        // White is reached after 0.2 s, while the change to black was due to end at 0.4 s. If the
        // older change were not dropped it would win, yet the movement begun with it has to go on
        // to 100.
        ChangeSLayoutColour(layout, 0.1f, Colours.White);
        Frames(30);
        Assert.Equal((100f, 1f, Colours.White), (_box.Rect.AnchoredPosition.X, layout.GroupAlpha, layout.Colour));
    }

    [Fact]
    public void One_of_several_pictures_is_seen()
    {
        var pictures = Enumerable.Range(0, 3).Select(i => Box($"{i}", 0, 0, 9, 9).Add<LayoutAnimation>()).ToList();
        var change = _box.Add<BlendSwitchBetweenGraphics_core>(it => it.graphics = pictures);
        change.SwitchTo(1, animating: false);
        // There are only pictures 0 to 2, so this request is ignored and picture 1 stays visible.
        change.SwitchTo(5);
        Assert.Equal([(false, 0f), (true, 1f), (false, 0f)], pictures.Select(it => (it.Owner.ActiveSelf, it.Alpha)));
        change.SwitchTo(2);
        Frames(5);
        change.SwitchTo(0);
        Frames(60);
        Assert.Equal([(true, 1f), (false, 0f), (false, 0f)], pictures.Select(it => (it.Owner.ActiveSelf, it.Alpha)));
    }

    [Fact]
    public void Things_turn_the_shorter_way()
    {
        foreach (var turn in (IEnumerator[])
        [
            AnimateRotation(_box.Rect, 10, 0.4f, 0, EaseType.Linear),
            iTweenUI.RotateTransform(_box.Get<Image>(), new(0, 0, 10), 0.4f),
        ])
        {
            // Both routines were created before this turn, so they have to read the starting angle
            // when they run, not when they are made.
            _box.Transform.LocalEuler = new(0, 0, 350);
            Routines.Run(turn);
            Frames(10);
            // From 350 to 10 the short way is 20 degrees, with 0 in the middle; the long way would
            // be at 180. The remainder turns 359 into -1, so that the tolerance works on both
            // sides of 0.
            Assert.Equal(0, MathF.IEEERemainder(_box.Transform.LocalEuler.Z, 360), 3f);
            Frames(30);
            Assert.Equal(10, _box.Transform.LocalEuler.Z, 0.01f);
        }
    }

    [Fact]
    public void Several_properties_change_together()
    {
        var image = _box.Get<Image>()!;
        foreach (var change in (IEnumerator[])
        [
            iTweenUI.ScaleTo(image, new(2), 0.3f), iTweenUI.ChangeRectTransformSize(image, new(80, 60), 0.3f),
            iTweenUI.FadeOutImage(image, 0.3f), iTweenUI.MoveRectTransformToWorldPosition(image, new(300, 200, 0), 0.3f),
        ])
            Routines.Run(change);
        // The four changes run on one image at the same time, and none may cancel another.
        Frames(40);
        Assert.Equal((2f, new Vector2(80, 60), 0f), (image.Transform.LocalScale.X, image.Rect.Size, image.Alpha));
        Assert.Equal(0, Vector3.Distance(new(300, 200, 0), image.Transform.Position), 0.01f);
    }

    [Fact]
    public void What_slid_in_is_seen_for_a_while_before_anybody_hears()
    {
        Routines.Run(iTweenUI.MoveRectTransformToAnchoredPosition(_box.Get<Image>(), new(100, 0), 0.4f,
            onFinished: () => _ends.Add("done")));
        Frames(10);
        // The player pulls at the edge of the window meanwhile.
        Devices.Graphics = new NoGraphics(1600, 720);
        Frames(20);
        // After 0.6 s the move of 0.4 s is complete but the callback is still held back; it has
        // come by 1 s. Resizing the window midway must not shift the target.
        Assert.Equal((100f, 0), (_box.Rect.AnchoredPosition.X, _ends.Count));
        Frames(20);
        Assert.Single(_ends);
    }

    [Fact]
    public void A_group_fades_but_for_what_is_switched_off()
    {
        var (inner, off) = (Box("inner", 0, 0, 9, 9, _box).Get<Image>()!, Box("off", 0, 0, 9, 9, _box).Get<Image>()!);
        off.Owner.SetActive(false);
        Routines.Run(iTweenUI.ChangeSpriteGroupAlpha(_box, 0.5f, 0.2f));
        Routines.Run(iTweenUI.ChangeSpriteAlpha(inner, 0.25f, 0.2f));
        Frames(20);
        // The later fade of the inner picture overrides the group's value for it, and the inactive
        // picture keeps its full opacity.
        Assert.Equal((0.5f, 0.25f, 1f), (_box.Get<Image>()!.Alpha, inner.Alpha, off.Alpha));
    }

    [Fact]
    public void A_picture_is_made_as_large_as_one_on_the_board()
    {
        var camera = new SceneObject("Camera").Add<Camera>(it => (it.FieldOfView, it.Height) = (0, 7.2f));
        camera.Transform.Position = new(0, 0, -5);
        var board = new SceneObject("Board", flat: true);
        board.Add<Canvas>(it => it.Kind = CanvasKind.World);
        var onBoard = Box("sprite", 0, 0, 1, 2, board).Get<Image>()!;
        // A hundred pixels for each unit of the board.
        TransformHelper_core.AdjustScaleOfImageToMatchSpriteRenderer(_box.Get<Image>(), onBoard);
        // The height decides: two units are 200 pixels, and 200 / 40 = 5. Back again, the box at
        // scale 10 is 400 pixels or four units high, and 4 / 2 = 2.
        Assert.Equal(5, _box.Transform.LocalScale.X, 0.01f);
        _box.Transform.LocalScale = new(10);
        TransformHelper_core.AdjustScaleOfSpriteRendererToMatchImage(onBoard, _box.Get<Image>());
        Assert.Equal(2, onBoard.Transform.LocalScale.X, 0.01f);
    }

    [Theory]
    [InlineData("FF000080", 1, 0, 0, 0.5020f)]
    [InlineData("7f7F7F", 0.498f, 0.498f, 0.498f, 1)]
    [InlineData("#FFFFFF", 1, 1, 1, 1)]
    public void Colours_are_written_as_digits(string text, float red, float green, float blue, float alpha)
    {
        var colour = ImageProcessing.Hex2RGB(text);
        Assert.Equal(0, Vector4.Distance(new(red, green, blue, alpha), colour), 1e-3f);
        // The text written always has eight digits, so input of six digits is only its beginning.
        Assert.StartsWith(text.Trim('#').ToUpperInvariant(), ImageProcessing.RGB2Hex(colour));
    }

    /// <summary>
    /// Half of 255 is 127.5: the colour writer cuts it to 7F, the share is rounded to 80. Shares
    /// outside 0 to 1 are clamped.
    /// </summary>
    [Fact]
    public void Shares_are_rounded_and_colours_cut_off() => Assert.Equal(("7F7F7FFF", "80", "00", "FF"),
        (ImageProcessing.RGB2Hex(new(0.5f, 0.5f, 0.5f, 1)), ImageProcessing.FloatPercentageToHexString(0.5f),
            ImageProcessing.FloatPercentageToHexString(-3), ImageProcessing.FloatPercentageToHexString(2)));

    [Fact]
    public void What_was_given_back_is_given_out_again()
    {
        var pool = new ObjectPooler_Core<LayoutElement>(parent => Ui.Node(parent, "Copy").Add<LayoutElement>(), Screen);
        var (first, second) = (pool.Get(), pool.Get());
        pool.Return(first);
        Assert.NotSame(first, second);
        Assert.Same(first, pool.Get());
        Assert.NotSame(second, pool.Get());

        pool.Return(first);
        first.Owner.Destroy();
        Frames(1);
        // The returned copy was destroyed while it lay in the pool, so the pool has to pass over
        // it and hand out a living one.
        Assert.True(pool.Get().Exists());
    }
}
