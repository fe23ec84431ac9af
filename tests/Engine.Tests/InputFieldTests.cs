using System.Numerics;

namespace Movra.Tests;

public class InputFieldTests : InterfaceTest
{
    readonly List<string> _lines = [];

    InputField Make(string text = "", ContentType type = ContentType.Standard, bool multiLine = false)
    {
        var field = Ui.InputField(Screen, text, "hint", type, multiLine);
        field.Rect.Place(0, 0, 100, 100, 300, 44);
        field.EndEdit.Add(end => _lines.Add($"{field.EndReason}: {end}"));
        return field;
    }

    [Fact]
    public void Writing_begins_with_a_click_and_ends_for_a_reason()
    {
        var field = Make("old");
        Assert.False(field.Placeholder!.Enabled);
        Click(field);
        Write("fire");
        Push(Key.Backspace);
        Assert.Equal(("fir", true), (field.Text, field.IsEditing));
        Push(Key.Enter);

        Push(Key.Enter);
        Write("lost");
        Push(Key.Escape);
        Assert.Equal("fir", field.Text);

        Click(field);
        Write("wood");
        MoveTo(900, 600);
        Press();
        Assert.Equal(["Submitted: fir", "Cancelled: fir", "LeftField: wood"], _lines);
    }

    [Theory]
    [InlineData(ContentType.Integer, "-1a2.3", "-123")]
    [InlineData(ContentType.Decimal, "1.5.2", "1.52")]
    [InlineData(ContentType.Name, "anna  maria", "Anna Maria")]
    [InlineData(ContentType.EmailAddress, "a b@c@d.e", "ab@cd.e")]
    public void Letters_that_dont_belong_are_refused(ContentType type, string written, string kept)
    {
        var field = Make(type: type);
        Click(field);
        Write(written);
        Assert.Equal(kept, field.Text);
    }

    [Fact]
    public void A_secret_is_neither_shown_nor_copied()
    {
        var field = Make("embers", ContentType.Password);
        Assert.Equal("••••••", field.TextLabel.Text);
        Click(field);
        Player.Keys.Add(Key.LeftControl);
        Push(Key.A);
        Push(Key.C);
        Assert.Equal("", Player.Clipboard);
    }

    [Fact]
    public void Text_is_cut_pasted_and_corrected()
    {
        var field = Make("one two");
        field.Correct = text => text.ToUpperInvariant();
        Click(field);
        Push(Key.End);
        Player.Keys.Add(Key.LeftShift);
        Player.Keys.Add(Key.LeftControl);
        Push(Key.Left);
        Player.Keys.Remove(Key.LeftShift);
        Push(Key.X);
        Assert.Equal(("ONE ", "two"), (field.Text, Player.Clipboard));
        Push(Key.Home);
        Push(Key.V);
        Assert.Equal("TWOONE ", field.Text);
    }

    [Theory]
    [InlineData(Key.LeftShift)]
    [InlineData(Key.RightShift)]
    public void A_click_with_either_shift_key_selects_up_to_it(Key shift)
    {
        var field = Make("fire");
        Click(field);
        Push(Key.Home);
        Player.Keys.Add(shift);
        Click(field);
        Player.Keys.Remove(shift);
        Write("wood");
        Assert.Equal("wood", field.Text);
    }

    [Fact]
    public void Whoever_comes_back_to_a_long_text_goes_on_with_it()
    {
        var field = Make("fire", multiLine: true);
        Click(field);
        Write("wood");
        Assert.Equal("firewood", field.Text);
    }

    [Fact]
    public void Lines_are_walked_up_and_down()
    {
        var field = Make("first\nsecond", multiLine: true);
        Click(field);
        Push(Key.End);
        Push(Key.Up);
        Assert.Equal(5, field.CaretPosition);
        Push(Key.Enter);
        Assert.Equal("first\n\nsecond", field.Text);
        Push(Key.Down);
        Assert.Equal(7, field.CaretPosition);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_caret_is_seen_however_long_the_text_is(bool multiLine)
    {
        var field = Make(multiLine: multiLine);
        Click(field);
        Write(string.Join(' ', Enumerable.Repeat("wood", 60)));
        AssertCaretIsSeen();
        field.CaretPosition = 0;
        AssertCaretIsSeen();
        field.CaretPosition = field.Text.Length;
        Player.Keys.Add(Key.LeftControl);
        Push(Key.A);
        Push(Key.Backspace);
        AssertCaretIsSeen();

        void AssertCaretIsSeen()
        {
            var (label, room) = (field.TextLabel, (RectTransform)field.TextLabel.Transform.Parent!);
            var middle = room.ToLocal(label.Rect.ToWorld(new Vector3(label.CaretArea(field.CaretPosition).Centre, 0)));
            Assert.True(room.Area.Contains(new Vector2(middle.X, middle.Y)), $"The caret is at {middle} in {room.Area}");
        }
    }

    [Fact]
    public void Half_a_letter_and_keys_together_with_letters_do_no_harm()
    {
        var field = Make("a long text", multiLine: true);
        field.CharacterLimit = 3;
        field.Activate();
        Player.TypedText = "ab\U0001F525";
        Push(Key.End);
        Assert.Equal((3, 3), (field.Text.Length, field.CaretPosition));
    }
}
