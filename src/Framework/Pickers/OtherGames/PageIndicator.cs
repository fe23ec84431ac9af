/*
 * Shows a row of dots, one for each page, and paints the dot of the open page in its own colour.
 * SetNumberOfPages adds or destroys dots until the count fits, then centres the row and paints it,
 * while ActivePageId only repaints. Both work on one list, whose first entry is the given dot and
 * the pattern for copies. Set the number of pages before the active page, because the index is
 * held within the dots that exist.
 */
using System.Numerics;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>A dot for each page, the one that is open brighter than the rest.</summary>
public class PageIndicator : Component
{
    readonly List<Image> pagesIcons = [];
    int activePageId;

    /// <summary>The first dot; the others are made like it.</summary>
    public Image? firstPageIcon { get; set; }
    public float spacing { get; set; }
    public Vector4 activePageIconColor { get; set; } = Colours.White;
    public Vector4 inactivePageIconColor { get; set; } = Colours.White.Fade(0.6f);

    public int ActivePageId
    {
        get => activePageId;
        set
        {
            // With five dots 9 becomes 4 and -1 becomes 0. The inner Max keeps the upper bound at
            // 0 when there are no dots, as Math.Clamp throws when its maximum lies below its
            // minimum.
            activePageId = Math.Clamp(value, 0, Math.Max(0, pagesIcons.Count - 1));
            Recolour();
        }
    }

    /// <summary>The first dot always stays.</summary>
    public void SetNumberOfPages(int count)
    {
        // Repeated here because the first dot may have been assigned only after OnCreated ran.
        init();
        if (pagesIcons.Count == 0)
            return;
        while (pagesIcons.Count < count)
            pagesIcons.Add(Copy(pagesIcons[0]));
        while (pagesIcons.Count > Math.Max(count, 1))
        {
            pagesIcons[^1].Owner.Destroy();
            pagesIcons.RemoveAt(pagesIcons.Count - 1);
        }
        Reposition();
        Recolour();
    }

    protected override void OnCreated() => init();

    void init()
    {
        if (firstPageIcon == null || pagesIcons.Count > 0)
            return;
        firstPageIcon.Transform.SetParent(Transform, keepWorld: true);
        firstPageIcon.Rect.AnchoredPosition = Vector2.Zero;
        pagesIcons.Add(firstPageIcon);
    }

    Image Copy(Image dot)
    {
        var copy = new SceneObject(dot.Owner.Name, Owner, flat: true);
        copy.Rect.Place(0.5f, 0.5f, 0, 0, dot.Rect.Width, dot.Rect.Height);
        return copy.Add<Image>(image =>
            (image.Sprite, image.KeepAspect, image.PixelSize, image.CatchesPointer) =
                (dot.Sprite, dot.KeepAspect, dot.PixelSize, dot.CatchesPointer));
    }

    void Reposition()
    {
        var step = pagesIcons[0].Rect.Width + spacing;
        // Centres the row on 0: three dots 20 wide with a spacing of 10 give a step of 30 and the
        // places -30, 0 and 30; two dots stand at -15 and 15.
        for (var i = 0; i < pagesIcons.Count; i++)
            pagesIcons[i].Rect.AnchoredPosition = new Vector2((i - (pagesIcons.Count - 1) / 2f) * step, 0);
    }

    void Recolour()
    {
        for (var i = 0; i < pagesIcons.Count; i++)
            pagesIcons[i].Colour = i == activePageId ? activePageIconColor : inactivePageIconColor;
    }
}
