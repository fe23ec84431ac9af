using System.Numerics;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.View;

public sealed partial class AdventurerView
{
    const float Portrait = 105, Socket = 52, SocketStep = 57, TamedDie = 48;
    const int MostRests = 3;

    static readonly Vector4 ChosenGround = Colours.FromHex(0x263A5C, 0.55f);

    public static AdventurerView Build(SceneObject list) => Builders.Build(() =>
    {
        var entry = Ui.Node(list, "Adventurer").Sized(height: BASE_SECTION_HEIGHT);
        entry.Add<Image>(image => image.Colour = Colours.Clear);
        return entry.Add<AdventurerView>(view =>
        {
            view._layoutElement = entry.Get<LayoutElement>()!;
            view._selectionOutline = AddSelection(entry);
            view.AddPortrait(entry);
            view.AddName(entry);
            for (var i = 0; i < Adventurer.DICE_COUNT; i++)
                view._diceViews.Add(AddSocket(entry, i));
            view.AddMarks(entry);
        });
    });

    static Image AddSelection(SceneObject entry)
    {
        var outline = Ui.Plate(entry, "FrameChosen");
        outline.Rect.Fill(0, -2, 0, -2);
        outline.CatchesPointer = false;
        outline.Alpha = 0;
        return outline;
    }

    void AddPortrait(SceneObject entry)
    {
        var place = Ui.Node(entry, "Portrait");
        place.Rect.Place(0, 1, 10, -10, Portrait, Portrait);
        _portrait = Ui.Picture(place, "Adventurer/RangerPortrait");
        _portraitDead = Ui.Picture(place, "Adventurer/RangerDeadPortrait");
        var frame = Ui.Plate(place, "Frame");
        frame.Rect.Fill(-5, -5, -5, -5);
        frame.CatchesPointer = false;
        for (var i = 0; i < Adventurer.MAX_TAMED_CREATURES_COUNT; i++)
        {
            var creature = Ui.Node(place, $"Tamed creature {i + 1}");
            creature.Rect.Place(1, 0, 6 - i * (TamedDie - 2), -6, TamedDie, TamedDie);
            _tamedCreatureViews.Add(TamedCreatureView.Build(creature));
        }
    }

    void AddName(SceneObject entry)
    {
        _name = Ui.Heading(entry, "", 23).Shrinking(14);
        _name.Colour = Colours.Light;
        _name.Rect.Place(0, 1, 124, -8, 118, 28);
        var sign = Ui.Sign(entry, "Range", Colours.PaperEdge);
        sign.Rect.Place(0, 1, 248, -12, 20, 20);
        _range = Ui.Heading(entry, "", 21);
        _range.Rect.Place(0, 1, 271, -8, 22, 28);
    }

    static DiceViewInUI AddSocket(SceneObject entry, int index)
    {
        var socket = Ui.Plate(entry, "Frame", 12);
        socket.CatchesPointer = false;
        socket.Rect.Place(0, 1, 123 + index * SocketStep, -38, Socket, Socket);
        var die = Ui.Node(socket.Owner, "Die");
        die.Rect.Place(0.5f, 0.5f, 0, 0, Socket, Socket);
        return DiceViewInUI.Build(die);
    }

    void AddMarks(SceneObject entry)
    {
        for (var i = 0; i < MostRests; i++)
        {
            var rest = Ui.Sign(entry, "Resting", Colours.OffText);
            rest.Rect.Place(0, 1, 124 + i * 26, -94, 22, 22);
            _campRestsIcons.Add(rest);
        }
        _woundsIcon = Ui.Picture(entry, "AdventurersAtlas/exhausted_stage1");
        _woundsIcon.Rect.Place(0, 1, 262, -92, 26, 26);
    }
}
