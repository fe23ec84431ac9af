namespace Movra.Tests;

public class LayoutTests : InterfaceTest
{
    SceneObject Item(SceneObject group, float min, float preferred, float flexible) =>
        new SceneObject("item", group, flat: true).Add<LayoutElement>(it =>
            (it.MinWidth, it.PreferredWidth, it.FlexibleWidth, it.PreferredHeight) = (min, preferred, flexible, 20)).Owner;

    [Theory]
    [InlineData(500, 100, 110, 270)] // room for all: the rest goes to those that want more, one part to three
    [InlineData(300, 100, 60, 120)] // just what they prefer
    [InlineData(190, 60, 35, 75)] // half the way from the smallest to the preferred sizes
    [InlineData(50, 20, 10, 30)] // never below the smallest
    public void A_row_shares_its_width(float width, float first, float second, float third)
    {
        var row = Ui.Row(Screen, spacing: 10);
        row.Rect.Place(0, 0, 0, 0, width, 40);
        var items = new[] { Item(row, 20, 100, 0), Item(row, 10, 60, 1), Item(row, 30, 120, 3) };
        Frames(1);
        Assert.Equal([first, second, third], items.Select(item => item.Rect.Width));
        Assert.Equal(first + second + 20, items[2].Rect.WorldCorners[0].X);
    }

    [Fact]
    public void A_group_grows_with_its_content_within_the_frame()
    {
        var column = Ui.Column(Screen, spacing: 5, padding: new Padding(10)).Fitted();
        var inner = Ui.Row(column);
        var first = Item(inner, 0, 100, 0);
        var second = Item(column, 0, 60, 0);
        Frames(1);
        Assert.Equal((120, 65), (column.Rect.Width, column.Rect.Height));

        first.Get<LayoutElement>()!.PreferredHeight = 50;
        second.SetActive(false);
        Frames(1);
        Assert.Equal((120, 70), (column.Rect.Width, column.Rect.Height));

        second.SetActive(true);
        Layout.RebuildNow(column.Rect);
        Assert.Equal(95, column.Rect.Height);
    }

    [Fact]
    public void A_grid_breaks_its_rows()
    {
        var grid = Ui.Node(Screen, "grid");
        grid.Rect.Place(0, 1, 0, 0, 250, 300);
        grid.Add<GridGroup>(it => (it.CellSize, it.Spacing) = (new(100, 30), new(20, 10)));
        var items = Enumerable.Range(0, 3).Select(_ => Item(grid, 0, 0, 0)).ToList();
        Frames(1);
        Assert.Equal((0, 720, 100), (items[0].Rect.WorldCorners[1].X, items[0].Rect.WorldCorners[1].Y, items[0].Rect.Width));
        Assert.Equal((120, 720), (items[1].Rect.WorldCorners[1].X, items[1].Rect.WorldCorners[1].Y));
        Assert.Equal((0, 680), (items[2].Rect.WorldCorners[1].X, items[2].Rect.WorldCorners[1].Y));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_group_may_move_before_it_is_laid_out(bool intoColumn)
    {
        var column = Ui.Column(Screen);
        var row = Ui.Row(intoColumn ? Screen : column);
        var item = Ui.Node(row, "item").Sized(width: 30, height: 30);
        Frames(1);
        item.Sized(width: 70);
        column.Get<VerticalGroup>()!.Spacing++;
        row.Transform.SetParent((intoColumn ? column : Screen).Transform);
        Frames(1);
        Assert.Equal(70, item.Rect.Width);
    }
}
