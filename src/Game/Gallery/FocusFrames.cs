using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Game.View;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>What has the focus stands out: controls have a lighter plate with rays, cards an amber edge that glows.</summary>
static class FocusFrames
{
    const float CardWidth = 160, FocusedWidth = 174;

    public static void Build(SceneObject stage)
    {
        var window = Ui.Window(stage, "Focus", 860);
        var said = Ui.Text(window, "Arrow keys, the letters WASD or the left stick move the focus.", align: TextAlign.Centre);
        var cards = Ui.Row(window, "Cards", spacing: 38, padding: new Padding(0, 16));
        foreach (var data in GameData.Regular.CreatureCardDataSet.Regular.Take(4))
            AddCard(cards, CardFace.Creature.Of(data), said);
        var row = Ui.Row(window, "Buttons", spacing: 40);
        AddButton(row, "Back", ActionType.Back);
        AddButton(row, "Help", ActionType.Help);
        AddButton(row, "Go on", ActionType.Next, PlateSet.Amber);

        var nodes = cards.GetAllInChildren<SelectableComponentUI>(inactive: true);
        Steps.On(stage)
            .Do("stand on the first card", () => nodes[0].Enter(NavigationDirection.RIGHT, animating: true))
            .Do("push to the right", () => stage.GetInParents<SelectableComponentContainer>()!.OnDirectionSelected(NavigationDirection.RIGHT))
            .Until("the next card has the focus", () => nodes[1].Selected && !nodes[0].Selected)
            .Do("confirm it", () => nodes[1].ForceClick())
            .Until("it has heard", () => said.Text.EndsWith("comes closer.", StringComparison.Ordinal));

        void AddButton(SceneObject parent, string name, ActionType action, PlateSet? plates = null)
        {
            var button = Ui.Button(parent, name, () => said.Text = $"{name} it is.", plates);
            button.Owner.Growing();
            GamepadButtonIcon.Build(button.Owner, action, alwaysVisible: true);
        }
    }

    static void AddCard(SceneObject parent, CardFace.Creature creature, Label said)
    {
        var place = Ui.Node(parent, $"{creature.Name}").Sized(CardWidth, CardWidth * CardFace.Size.Y / CardFace.Size.X);
        var card = Ui.Node(place, "Card");
        card.Rect.Place(0.5f, 0.5f, 0, 0, CardFace.Size.X, CardFace.Size.Y);
        card.Transform.LocalScale = new Vector3(CardWidth / CardFace.Size.X);
        var (edge, frame) = (CardFace.AddEdge(card, "CardActive"), CardFace.AddEdge(card, "CardChosen"));
        CardFace.AddCreature(card, creature);
        place.Add<Image>(image => image.Colour = Colours.Clear);
        place.Add<Button>(button =>
        {
            button.Clicked.Bind(() => said.Text = $"{creature.Name} comes closer.");
            button.Look = (_, focused) =>
            {
                edge.SetActive(focused);
                Tweens.Kill(card);
                Tween.To(() => card.Transform.LocalScale, scale => card.Transform.LocalScale = scale,
                    new Vector3((focused ? FocusedWidth : CardWidth) / CardFace.Size.X), 0.15f, card);
            };
        });
        var glow = place.Add<SelectableComponentGraphicsUI_core>(it => it.animatingElemetnts = [frame.Get<Image>()!]);
        place.Add<SelectableComponentUI>(node => node.selectableComponentGraphics = glow);
    }
}
