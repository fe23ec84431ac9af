using Movra.Runtime;

namespace Movra.Online.Sample;

static class Pages
{
    /// <summary>Makes room for what is to be shown next. A button that was just pressed lives to the end of the frame.</summary>
    public static void Empty(this SceneObject page)
    {
        foreach (var child in page.Transform.Children.ToArray())
        {
            child.Owner.SetActive(false);
            child.Owner.Destroy();
        }
    }
}
