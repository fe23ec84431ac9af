using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>A small scene that shows one control or effect. Flat things are built below the object it is given.</summary>
public sealed record GalleryScene(string Name, Action<SceneObject> Build);
