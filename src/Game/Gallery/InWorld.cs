using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>Canvases that stand in the world: they turn, lie behind each other, and can still be pressed.</summary>
static class InWorld
{
    public static void Build(SceneObject stage)
    {
        var camera = new SceneObject("Camera").Add<Camera>();
        camera.Transform.Position = new Vector3(-0.9f, 2.2f, -7);
        camera.Transform.LookAt(new Vector3(-0.9f, 0.9f, 0));
        var cards = new SceneObject("Cards");
        for (var i = 0; i < 4; i++)
            AddCard(cards, i);
    }

    static void AddCard(SceneObject cards, int index)
    {
        var card = new SceneObject($"Card {index + 1}", cards, flat: true);
        card.Rect.SetSize(new Vector2(200, 280));
        card.Transform.LocalScale = new Vector3(0.008f);
        card.Transform.LocalPosition = new Vector3(index * 1.7f - 2.4f, 1.1f, index * 0.5f);
        card.Transform.LocalEuler = new Vector3(10, index * 12 - 18, 0);
        card.Add<Canvas>(canvas => canvas.Kind = CanvasKind.World);
        Ui.Plate(card, "Panel");
        var content = Ui.Column(card, padding: new Padding(14));
        Ui.Title(content, $"Card {index + 1}", size: 30);
        Ui.Sign(content, "Creature", Colours.Amber, 90);
        Ui.Text(content, "It stands on the board and can be pressed.", 17, TextAlign.Centre);
        Ui.Button(content, "Turn", () => Tween.Value(0, 360, 1.2f, angle =>
            card.Transform.LocalEuler = new Vector3(10, index * 12 - 18 + angle, 0), card).Ease(Eases.InOutCubic), height: 40);
    }
}
