using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>An entry of a <see cref="FoldableMenu"/>, which fades as it slides.</summary>
public sealed class FoldableMenuElement : Component
{
    const float animationDuration = 0.2f, animationDelay = 0.2f;

    bool _wasShown;

    LayoutAnimation animatedLayout => field ??= Owner.GetOrAdd<LayoutAnimation>();

    public bool hideOnStart { get; set; } = true;

    /// <summary>Fades what is below it as well.</summary>
    public bool animateCanvasAlpha { get; set; }

    public void Show(bool animating)
    {
        Owner.SetActive(true);
        _wasShown = true;
        Fade(1, animationDelay, animating);
    }

    public void Hide(bool animating) => Fade(0, delay: 0, animating);

    protected override void OnCreated()
    {
        // A menu that begins unfolded has shown it by now.
        if (hideOnStart && !_wasShown)
            Hide(animating: false);
    }

    void Fade(float alpha, float delay, bool animating)
    {
        animatedLayout.Cancel();
        if (animating)
            animatedLayout.Animate(animationDuration, delay, Change).Real = true;
        else
            Change();

        void Change()
        {
            if (animateCanvasAlpha)
                animatedLayout.GroupAlpha = alpha;
            else
                animatedLayout.Alpha = alpha;
        }
    }
}
