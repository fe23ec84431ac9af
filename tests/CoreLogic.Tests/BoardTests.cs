/*
 * Checks how a board lists the lines at a field and which changes a goods storehouse accepts. A
 * copy has to answer like its source, and changing it must leave the source alone. The nested
 * Field, Line and Board supply little more than the GetCopy their base classes need.
 */
using Movra.Logic.ObjectCore;

namespace Movra.Tests;

public class BoardTests
{
    [Fact]
    public void Neighbours_come_in_the_order_of_their_fields()
    {
        Line[] lines = [new(0, 2, 1), new(1, 1, 0), new(2, 0), new(3, 0, 2)];
        var board = new Board([new Field(0), new Field(1), new Field(2)], lines);
        var errors = DeveloperLog.During(() => Assert.Equal([1, 0], board.GetConnectedLines(1).Select(line => line.Id)));
        Assert.Single(errors);
        Assert.Equal([3, 0], board.GetCopy().GetConnectedLines(2).Select(line => line.Id));
        Assert.Null(board.GetLineWithId(4));
    }

    [Fact]
    public void A_storehouse_refuses_what_does_not_fit()
    {
        var goods = new GoodsStorehouse_core(3);
        // This fills good 2 to the limit of an int, so one more would overflow and is refused.
        Assert.True(goods.AddGood(2, int.MaxValue));
        Assert.False(goods.AddGood(2, 1));
        Assert.True(goods.RemoveGood(2, int.MaxValue - 2));
        Assert.False(goods.RemoveGood(2, 3));
        Assert.False(goods.SetGood(3, 1));
        Assert.True(goods.AddGoods([1, 0, 0]));
        Assert.False(goods.AddGoods([1, 0]));
        // ToList names each good once per unit held: one of good 0 and two of good 2.
        Assert.Equal([0, 2, 2], goods.ToList());
        Assert.False(new GoodsStorehouse_core(2).Contains(new GoodsStorehouse_core(3)));

        var copy = (GoodsStorehouse_core)goods.GetCopy();
        copy.SetGood(0, 9);
        Assert.Equal((1, 9), (goods[0], copy[0]));
    }

    class Field(int id) : BoardField_core(id, [])
    {
        public override bool IsOccupied => false;
        public override BoardField_core GetCopy() => new Field(Id);
    }

    class Line(int id, params int[] fields) : BoardLine_core(id, fields)
    {
        readonly int[] _fields = fields;
        public override BoardLine_core GetCopy() => new Line(Id, _fields);
    }

    class Board : BoardWithConnectedFields_core
    {
        public Board(BoardField_core[] fields, BoardLine_core[] lines) : base("map", fields, lines) { }
        Board(Board source) : base(source) { }
        public override BoardWithConnectedFields_core GetCopy() => new Board(this);
    }
}
