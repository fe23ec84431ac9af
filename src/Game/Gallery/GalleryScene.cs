using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>A small scene that shows one control or effect. Flat things are built below the object it is given.</summary>
/// <param name="IsWhole">It fills the window; the list of scenes waits at the left edge for the pointer.</param>
public sealed record GalleryScene(string Name, Action<SceneObject> Build, bool IsWhole = false);
