/*
 * Stands twelve pairs of eyes at fixed places once and then only switches them on and off. Setting
 * Count shows that many from the start of the list, and OnUpdate makes the shown ones blink.
 */
using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>The horde waits between the trees beyond the creature line: nothing of it shows but eyes.</summary>
public sealed class EyesInTheDark : Component
{
    const float Width = 0.62f, Height = 0.31f;
    const float BlinkTime = 0.16f, TimeBetweenBlinks = 5;

    static readonly string[] Kinds = ["Watcher1", "Watcher3", "Watcher2"];

    /// <summary>
    /// The order decides who appears first: a Count of 3 shows the first three places.
    /// </summary>
    static readonly Vector3[] Places =
    [
        new(3.3f, 1.1f, 7.8f), new(-0.2f, 1.35f, 7.9f), new(5.6f, 0.9f, 6.6f), new(1.9f, 1.4f, 8.3f), new(-3.5f, 1.2f, 7.8f),
        new(5.4f, 1.3f, 8.3f), new(0.6f, 0.9f, 6.8f), new(4.5f, 0.8f, 7.4f), new(-2.3f, 1.4f, 8.3f), new(2.4f, 0.7f, 6.8f),
        new(7.9f, 1.2f, 8f), new(-1.1f, 0.8f, 7.2f),
    ];

    readonly List<Transform> _eyes = [];

    /// <summary>How many of the horde are near enough to be seen; more than there is room for stay behind.</summary>
    public int Count
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    }

    public static EyesInTheDark Build()
    {
        var eyes = new SceneObject("Eyes in the dark").Add<EyesInTheDark>();
        for (var i = 0; i < Places.Length; i++)
        {
            var pair = NightCamp.Stand($"Board/{Kinds[i % Kinds.Length]}", Width, Height, Places[i], eyes.Owner, order: 1);
            // Blinking changes the scale of the pair while it is shown, so it must not count as
            // still.
            pair.Get<MeshRenderer>()!.IsStill = false;
            eyes._eyes.Add(NightCamp.Glowing(pair).Transform);
        }
        // Count is still 0 here, so all pairs start hidden.
        eyes.Refresh();
        return eyes;
    }

    protected override void OnUpdate()
    {
        for (var i = 0; i < Math.Min(Count, _eyes.Count); i++)
        {
            // Pairs are shifted by 1.7 seconds each and have periods of 5 to 8 seconds, so they do
            // not blink together. At time 0 pair 5 is at 8.5 % 6 = 2.5, with its eyes open.
            var sinceBlink = (Time.Now + i * 1.7) % (TimeBetweenBlinks + i % 4);
            _eyes[i].LocalScale = new Vector3(1, sinceBlink < BlinkTime ? 0.1f : 1, 1);
        }
    }

    void Refresh()
    {
        for (var i = 0; i < _eyes.Count; i++)
            _eyes[i].Owner.SetActive(i < Count);
    }
}
