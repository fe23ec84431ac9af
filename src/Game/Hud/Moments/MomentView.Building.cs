using System.Numerics;
using Movra.Game.View.CreatureCards;
using Movra.Runtime;

namespace Movra.Game.View;

public sealed partial class MomentView
{
    /// <summary>Where the band lies, as a share of the window's height: below the cards, over the fire.</summary>
    const float Middle = 0.31f, Height = 142, TitleHeight = 92;

    /// <param name="board">Where embers fly.</param>
    public static MomentView Build(SceneObject parent, SceneObject board) => Builders.Build(() =>
    {
        var place = Ui.Node(parent, "Moment");
        return place.Add<MomentView>(it =>
        {
            it._band = Ui.Node(place, "Band");
            it._band.Rect.Fill(0, Middle, 1, Middle, 0, -Height / 2, 0, -Height / 2);
            it._strips = [AddStrip(it._band, 0), AddStrip(it._band, 0.5f)];
            it._title = Ui.Title(it._band, "", 66);
            it._title.Rect.Fill(0, 1, 1, 1, 0, -TitleHeight - 16, 0, 16);
            it._line = Ui.Text(it._band, "", 24, TextAlign.Centre);
            it._line.Rect.Fill(0, 0, 1, 0, 0, 0, 0, TitleHeight + 8 - Height);
            it._band.SetActive(false);
            it._embers = BuildEmbers(board);
            it._card = AddCard(place);
        });
    });

    /// <summary>Half of the band; the other half is its mirror image.</summary>
    static Image AddStrip(SceneObject band, float from)
    {
        const float pixelSize = 0.7f, head = 150;
        var strip = Ui.Picture(band, "Gameplay/BossStrip", keepAspect: false);
        (strip.Mode, strip.PixelSize, strip.Border) = (ImageMode.Sliced, pixelSize, new Padding(0, 0, head, 0));
        strip.Rect.Fill(from, 0, from + 0.5f, 1, 0, 0, 0, 0);
        strip.Rect.Pivot = new Vector2(0.5f);
        strip.Transform.LocalScale = new Vector3(from > 0 ? -1 : 1, 1, 1);
        return strip;
    }

    static AdversityCardView AddCard(SceneObject parent)
    {
        const float width = 262;
        var place = Ui.Node(parent, "Card");
        place.Rect.Place(0.5f, 0.5f, 0, 0, CardFace.Size.X, CardFace.Size.Y);
        place.Transform.LocalScale = new Vector3(width / CardFace.Size.X);
        var card = AdversityCardView.Build(place, place.Add<CanvasGroup>(group => group.BlocksPointer = false));
        place.SetActive(false);
        return card;
    }

    static ParticleSource BuildEmbers(SceneObject board) => new SceneObject("Embers", board).Add<ParticleSource>(it =>
    {
        it.Material = new Material(Shaders.Get("spark")) { Cull = Cull.None };
        (it.Order, it.Rate, it.Size, it.Lifetime, it.Most) = (5, 0, 0.13f, 1.1f, 128);
        it.Area = new Vector3(0.9f, 0.05f, 0.1f);
        (it.Velocity, it.Scatter, it.Pull) = (new Vector3(0, 2.6f, -0.4f), new Vector3(2.2f, 1.6f, 0.8f), new Vector3(0, -3.4f, 0));
        it.Colours = [Colours.Light, Colours.Amber, Colours.Blood, Colours.Blood];
    });
}
