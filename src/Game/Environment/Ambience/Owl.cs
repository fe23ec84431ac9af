/*
 * Carves a dead tree with an owl on it and gives the owl three moves that a shared player runs on
 * separate tracks. Body, head and eyes are nested objects, so a turn of the head takes the eyes
 * along, and the moves change only their local transforms. When the animation is enabled,
 * OnEnabled queues a look, a blink and sometimes a ruffle, timed to end within Duration.
 */
using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Sits on a dead tree and watches: now it turns its head, now it blinks, now it ruffles its feathers.</summary>
sealed class Owl : CampAnimation
{
    const float BranchHeight = 2.35f, HeadHeight = 0.36f, SizeOfTree = 0.76f;

    SpineAnimationController_core _puppet = null!;

    protected override float Duration => 6;

    public static void Build(SceneObject parent, Vector3 place)
    {
        var material = Carving.InFirelight();
        var tree = Carving.Make("Dead tree", material, CarveTree, parent);
        (tree.Transform.Position, tree.Transform.LocalScale) = (place, new Vector3(SizeOfTree));
        // The owl is a child of the shrunken tree, so it is scaled by 1 / 0.76 to keep its own
        // size, while its position is still in the tree's measure: 2.35 ends up about 1.79 above
        // the ground.
        var owl = Carving.Make("Owl", material, CarveBody, tree);
        (owl.Transform.LocalPosition, owl.Transform.LocalScale) = (new Vector3(0.5f, BranchHeight, -0.05f), new Vector3(1 / SizeOfTree));
        var head = Carving.Make("Head", material, CarveHead, owl);
        head.Transform.LocalPosition = Vector3.UnitY * HeadHeight;
        var eyes = Carving.Make("Eyes", material, CarveEyes, head);
        // The eyes are carved evenly above and below their origin, so the blink squeezes them
        // towards their middle.
        eyes.Transform.LocalPosition = new Vector3(0, 0.15f, -0.15f);
        // The moves below shift these parts, so they can't count as still; the tree is outside
        // this search.
        foreach (var part in owl.GetAllInChildren<Carved>(inactive: true))
            part.IsStill = false;

        owl.Add<Puppet>(it =>
        {
            it.Moves.Add(new PuppetMove("Look", 5, time => head.Transform.LocalEuler = new Vector3(0, LookAt(time), 0)));
            // Halfway, at 0.15 seconds, the eyes have 0.08 of their height, and at 0.3 they are
            // fully open again.
            it.Moves.Add(new PuppetMove("Blink", 0.3f, time =>
                eyes.Transform.LocalScale = new Vector3(1, 1 - 0.92f * MathF.Sin(time / 0.3f * MathF.PI), 1)));
            // Abs lets the owl only swell, by at most 12 percent, and never get thinner than at
            // rest. The division repeats the scale set in Build; without it the owl would shrink
            // with the tree.
            it.Moves.Add(new PuppetMove("Ruffle", 1.2f, time =>
                owl.Transform.LocalScale =
                new Vector3(1 + 0.12f * MathF.Sin(time / 1.2f * MathF.PI) * MathF.Abs(MathF.Sin(time * 22)), 1, 1) / SizeOfTree));
        });
        var player = owl.Add<SpineAnimationController_core>();
        owl.Add<Owl>(it => (it._puppet, it.animationType) = (player, AnimationType.Effect));
    }

    protected override void OnEnabled()
    {
        _puppet.PlayAnimation(0, "Look");
        // The blink begins between 1 and 4 seconds in, so it is over by 4.3, before the 6 seconds
        // of Duration.
        _puppet.PlayAnimation(1, "Blink", delay: 1 + random.NextSingle() * 3);
        // Half of the time it also ruffles, from 4.5 to 5.7 seconds, overlapping the end of the
        // look.
        if (random.Next(2) == 0)
            _puppet.PlayAnimation(2, "Ruffle", delay: 4.5f);
    }

    /// <summary>
    /// Nothing to undo: each move ends in the pose it began with.
    /// </summary>
    protected override void Rest() { }

    /// <summary>To one side, a long look, to the other side, and back.</summary>
    static float LookAt(float time) => time switch
    {
        < 0.4f => Ease(time / 0.4f) * -70,
        < 2 => -70,
        < 2.6f => -70 + Ease((time - 2) / 0.6f) * 125,
        < 4.4f => 55,
        _ => 55 * (1 - Ease((time - 4.4f) / 0.6f)),
    };

    /// <summary>
    /// The clamp holds the end value when a move's time runs past its last step.
    /// </summary>
    static float Ease(float share) => Eases.InOutCubic(Math.Clamp(share, 0, 1));

    static void CarveTree(Carving it)
    {
        it.Log(Tone.Bark, Tone.Wood, default, new(0.1f, 1.5f, 0), 0.2f, 0.13f);
        it.Log(Tone.Bark, Tone.Wood, new(0.1f, 1.45f, 0), new(-0.15f, 3.1f, 0), 0.13f, 0.03f, sides: 6);
        it.Log(Tone.Bark, Tone.Wood, new(0, 2, 0), new(0.95f, BranchHeight + 0.05f, 0), 0.08f, 0.03f, sides: 6);
        it.Log(Tone.Bark, Tone.Wood, new(0.02f, 1.6f, 0), new(-0.7f, 2.2f, 0.05f), 0.07f, 0.02f, sides: 6);
        it.Log(Tone.Bark, Tone.Wood, new(-0.45f, 2, 0.03f), new(-0.5f, 2.5f, 0.03f), 0.04f, 0.01f, sides: 5);
    }

    static void CarveBody(Carving it)
    {
        it.Turned(Tone.Hide, Tone.Hide, default, 8, new(0.08f, -0.08f), new(0.2f, 0.06f), new(0.22f, 0.2f), new(0.15f, 0.4f));
        it.Gouge(Tone.Paper, new(0, 0.32f, -0.24f), new(0, 0.08f, -0.24f), 0.12f, -Vector3.UnitZ);
    }

    static void CarveHead(Carving it)
    {
        it.Turned(Tone.Hide, Tone.Hide, default, 8, new(0.13f, 0), new(0.2f, 0.12f), new(0.17f, 0.26f));
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            it.Log(Tone.Hide, Tone.Hide, new(side * 0.1f, 0.22f, -0.04f), new(side * 0.19f, 0.38f, -0.06f), 0.06f, 0.005f, sides: 5);
        it.Log(Tone.Gold, Tone.Gold, new(0, 0.12f, -0.17f), new(0, 0.04f, -0.24f), 0.03f, 0.004f, sides: 5);
    }

    static void CarveEyes(Carving it)
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            it.Turned(Tone.Ember, Tone.Ember, new(side * 0.085f, -0.06f, -0.02f), 8, new(0.03f, 0), new(0.065f, 0.06f), new(0.03f, 0.12f));
            it.Gouge(Tone.Ink, new(side * 0.085f, 0.03f, -0.095f), new(side * 0.085f, -0.03f, -0.095f), 0.035f, -Vector3.UnitZ);
        }
    }
}
