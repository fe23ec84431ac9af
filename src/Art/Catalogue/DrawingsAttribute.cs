using System.Reflection;

namespace Movra.Art.Catalogue;

/// <summary>Marks a static method that lists many pictures of one kind, such as digits.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class DrawingsAttribute : Attribute, IDrawingSource
{
    IEnumerable<Drawing> IDrawingSource.DrawingsOf(MethodInfo method) => method.CreateDelegate<Func<IEnumerable<Drawing>>>()();
}
