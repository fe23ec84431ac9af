using System.Collections;
using Movra.ControllersAndViews.AnimationSequence;
using Movra.ControllersAndViews.AnimationSequence.ASEDefinitionsV1;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Shows the firewood large, over everything else.</summary>
public sealed class FirewoodOverlayView : Component
{
    FirewoodView? _firewoodView;
    SceneObject _closeButton = null!;

    public bool IsOpen => Owner.ActiveSelf;

    public static FirewoodOverlayView Build(SceneObject parent) => Builders.Build(() =>
    {
        var overlay = Ui.Node(parent, "Firewood overlay");
        overlay.Add<Image>(image => image.Colour = Colours.Ink.Fade(0.7f));
        return overlay.Add<FirewoodOverlayView>(it =>
        {
            it._firewoodView = FirewoodView.Build(overlay, scale: 1.5f);
            it._closeButton = Ui.Button(overlay, "", it.OnClose, PlateSet.Outline, sign: "Close").Owner;
            it._closeButton.Rect.Place(1, 1, -24, -24, 52, 48);
            overlay.SetActive(false);
        });
    });

    public void Show(IFirewood firewood)
    {
        _firewoodView?.Set(firewood.Level, firewood.Range, firewood.RangeModifiers, withAnimation: false);
        Owner.SetActive(true);
    }

    public void Hide()
    {
        _firewoodView?.Deinitialize();
        Owner.SetActive(false);
    }

    public void OnClose() => Hide();

    public IAnimationSequenceElement_core ChangeFireAnimation(IFirewood firewood, int difference)
    {
        return ASECreator_core.Create(ChangeFire)!;

        IEnumerator ChangeFire()
        {
            Owner.SetActive(true);
            _closeButton.SetActive(false);
            yield return Routines.Run(_firewoodView!.ChangeFire(firewood, difference), linkedTo: Owner);
            Owner.SetActive(false);
            _closeButton.SetActive(true);
        }
    }
}
