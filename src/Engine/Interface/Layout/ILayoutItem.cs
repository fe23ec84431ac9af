namespace Movra.Runtime;

/// <summary>A component that says how large its object would like to be. Below 0 means it has no opinion.</summary>
/// <remarks>The highest priority with an opinion counts; between equals, the largest.</remarks>
public interface ILayoutItem
{
    int LayoutPriority { get; }
    float MinSize(Axis axis);
    float PreferredSize(Axis axis);

    /// <summary>Its share of the space that is left over.</summary>
    float FlexibleSize(Axis axis);
}

/// <summary>A component that sets the size or place of its own object or of its children.</summary>
interface ILayoutController
{
    /// <summary>Those that size their own object come before those that divide it among the children.</summary>
    bool SetsOwnSize { get; }

    void Arrange(Axis axis);
}
