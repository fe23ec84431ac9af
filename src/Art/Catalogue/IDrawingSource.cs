using System.Reflection;

namespace Movra.Art.Catalogue;

/// <summary>A mark on a method that makes pictures of it.</summary>
interface IDrawingSource
{
    IEnumerable<Drawing> DrawingsOf(MethodInfo method);
}
