using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Something that a player can set: what it is called, what holds now, and what a change does.</summary>
public abstract record Setting<T>(Text Name, Func<T> Get, Action<T> Set);

/// <summary>From less to more.</summary>
/// <param name="Min">-1 for what has a middle.</param>
/// <param name="Meaning">The share that is written beside the slider, where that isn't its value.</param>
public sealed record SliderSetting([ContentName("art/UI/")] string Sign, Text Name, Func<float> Get, Action<float> Set,
    float Min = 0, float Max = 1, Func<float, float>? Meaning = null) : Setting<float>(Name, Get, Set);

/// <summary>On or off.</summary>
/// <param name="Explain">What the "i" beside it does; it has none without.</param>
public sealed record TickSetting(Text Name, Func<bool> Get, Action<bool> Set, Action? Explain = null) : Setting<bool>(Name, Get, Set);
