using System.Numerics;
using Movra.Game.View;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>Solid things answer the pointer: a pale line for the one under it, an amber one for those that were chosen.</summary>
static class Outlines
{
    const int Count = 6;

    public static void Build(SceneObject stage)
    {
        var camera = new SceneObject("Camera").Add<Camera>();
        camera.Transform.Position = new Vector3(-0.6f, 2.4f, -4.2f);
        camera.Transform.LookAt(new Vector3(-0.6f, 0, 0));
        Material.Common["fire"] = new Vector4(-4, 2, -2, 6);
        for (var i = 0; i < Count; i++)
        {
            var die = DiceTable.BuildVisual(i % 2 == 0 ? DieShape.SixSided : DieShape.EightSided, AdventurerColours.Of(i), new SceneObject("Die"));
            die.Transform.Position = new Vector3(i * 0.8f - 2.2f, 0, 0);
            die.Transform.Euler = new Vector3(0, i * 31, 0);
            die.Add<BoxCollider>(it => it.Size = new Vector3(0.5f));
            die.Add<Choosable>();
        }
        var hint = Ui.Text(stage, "Point at the dice and press them.", align: TextAlign.Centre);
        hint.Rect.Fill(0, 0, 1, 0, 0, 60, 0, -100);
    }

    sealed class Choosable : Component, IPointerEnter, IPointerExit, IPointerClick
    {
        MeshOutline _line = null!;
        bool _chosen, _pointedAt;

        protected override void OnCreated() => _line = Owner.Add<MeshOutline>(it => it.Width = 0);

        public void OnPointerEnter(PointerEvent pointer) => Show(_chosen, pointedAt: true);
        public void OnPointerExit(PointerEvent pointer) => Show(_chosen, pointedAt: false);
        public void OnPointerClick(PointerEvent pointer) => Show(!_chosen, _pointedAt);

        void Show(bool chosen, bool pointedAt)
        {
            (_chosen, _pointedAt) = (chosen, pointedAt);
            _line.Colour = chosen ? Colours.Amber : Colours.Light;
            Tweens.Kill(this);
            Tween.To(() => _line.Width, width => _line.Width = width, chosen || pointedAt ? 0.06f : 0, 0.12f, this);
        }
    }
}
