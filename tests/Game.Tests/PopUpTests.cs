using System.Collections;
using Movra.ControllersAndViews;
using Movra.Game;

namespace Movra.Tests;

public class PopUpTests : InterfaceTest
{
    readonly List<string> _answers = [];

    public PopUpTests() => PopUpTemplates.Register();

    static PopUpWindowWithMessage_core Message => PopUpWindowWithMessage_core.Instance;

    [Fact]
    public void Three_messages_of_one_frame_come_one_after_the_other_with_their_own_answers()
    {
        foreach (var name in (string[])["first", "second", "third"])
            Message.Show(name, isSure => _answers.Add($"{name} {isSure}"), new Hashtable
            {
                [PopUpWindowWithMessage_core.TitleParamKey] = name == "second" ? "Title" : "",
                [PopUpWindowWithMessage_core.CancelButtonAvailablePramKey] = name != "third",
            });

        Frames(60);
        Assert.Equal(("first", true, false), Shown());
        Click(Message.ConfirmButton!);
        Frames(60);
        Assert.Equal(("second", true, true), Shown());
        Click(Message.CancelButton!);
        Frames(60);
        Assert.Equal(("third", false, false), Shown());
        Click(Message.ConfirmButton!);
        Frames(60);

        Assert.Equal(["first True", "second False", "third True"], _answers);
        Assert.False(PopUpWindow.IsAnyPopupInstanceVisible());

        static (string, bool, bool) Shown() =>
            (Message.MessageLabel!.Text, Message.CancelButton!.Owner.ActiveSelf, Message.TitleContainer!.ActiveSelf);
    }

    [Fact]
    public void A_key_is_shown_as_its_text_and_a_click_beside_the_window_cancels()
    {
        Message.Show("LKey_Core_UpdateRequiredDesc", isSure => _answers.Add($"{isSure}"));
        MoveTo(20, 20);
        Press(); // the second half of a double click
        Release();
        Frames(60);
        Assert.Empty(_answers);
        Assert.StartsWith("To play online", Message.MessageLabel!.Text);
        Press();
        Release();
        Frames(60);
        Assert.Equal(["False"], _answers);
        Assert.False(Message.IsVisbile);

        Message.Show("Core_OK", parameters: new() { [PopUpWindowWithMessage_core.MessageAndTitleAlreadyLocalizedParamKey] = true });
        Assert.Equal("Core_OK", Message.MessageLabel.Text);
    }

    [Fact]
    public void Loading_that_ends_in_the_frame_in_which_it_began_leaves_nothing_behind()
    {
        var loading = LoadingPopUpWindow_core.Instance!;
        loading.Show();
        loading.Close();
        Frames(60);
        Assert.False(loading.IsVisbile || loading.Owner.ActiveSelf);

        for (var i = 0; i < 3; i++)
            loading.Show();
        loading.Close();
        loading.Close();
        Frames(60);
        Assert.True(loading.IsVisbile);
        loading.Close();
        Frames(60);
        Assert.False(loading.IsVisbile);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_focus_returns_to_where_it_was(bool hadFocus)
    {
        var button = Box("button", 0, 0, 100, 40);
        button.Add<Button>();
        var node = button.Add<SelectableComponentUI>();
        Screen.Add<SelectableComponentContainer>();
        if (hadFocus)
            node.Enter(NavigationDirection.UP, true);
        InputPopUpWindow_core.Instance.Show(ContentType.Standard, "", null, "Who?");
        Frames(60);
        Push(Key.Enter);
        Frames(60);
        Push(Key.Right);
        Assert.Same(node, RewiredMovraInputManager.Instance.CurrentSelectedComponent);
    }

    [Fact]
    public void Keys_find_another_button_when_theirs_is_taken_away()
    {
        var notice = Builders.Build(() => Ui.Node(Screen, "Notice").Add<Notice>(it =>
        {
            (it.CancelButton, it.ConfirmButton) = (Ui.Button(it.Owner, "No"), Ui.Button(it.Owner, "OK"));
            it.CancelButton.Owner.Add<SelectableComponentUI>();
            it.ConfirmButton.Owner.Add<SelectableComponentUI>();
        }));
        notice.OnCloseWindowWithConfirmOption += isSure => _answers.Add($"{isSure}");
        notice.Show();
        notice.CancelButton!.Owner.SetActive(false);
        Push(Key.X);
        Frames(60);
        Push(Key.Enter);
        Assert.Equal(["True"], _answers);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_focus_finds_its_way_back_through_two_windows(bool areCancelledTogether)
    {
        var button = Box("button", 0, 0, 100, 40);
        button.Add<Button>();
        var node = button.Add<SelectableComponentUI>();
        node.Enter(NavigationDirection.UP, true);
        Message.Show("Sure?");
        Frames(60);
        InputPopUpWindow_core.Instance.Show(ContentType.Standard, "", null, "Who?");
        Frames(60);
        if (areCancelledTogether)
            PopUpWindow.CancelAll();
        else
        {
            Message.Close();
            Frames(60);
            Push(Key.Enter);
        }
        Frames(60);
        Assert.Same(node, RewiredMovraInputManager.Instance.CurrentSelectedComponent);
    }

    [Fact]
    public void A_window_closes_also_when_its_answer_leads_to_a_fault()
    {
        Message.Show("Sure?", _ => throw new InvalidOperationException());
        Assert.Throws<InvalidOperationException>(Message.OnConfirmButtonClicked);
        var question = InputPopUpWindow_core.Instance;
        question.Show(ContentType.Standard, "", (_, _) => throw new InvalidOperationException(), "Who?");
        Assert.Throws<InvalidOperationException>(question.OnConfirmButtonClicked);
        Frames(60);
        Assert.False(PopUpWindow.IsAnyPopupInstanceVisible());
    }

    [Fact]
    public void A_game_that_stands_still_can_ask_whether_to_go_on()
    {
        Time.Scale = 0;
        Message.Show("Go on?", isSure => _answers.Add($"{isSure}"));
        Frames(60);
        Click(Message.ConfirmButton!);
        Frames(60);
        Assert.Equal(["True"], _answers);
        Assert.False(Message.IsVisbile);
    }

    [Fact]
    public void What_lies_behind_a_window_stays_as_it_is()
    {
        var slider = Ui.Slider(Screen, 0, 1, 0.5f);
        var picker = Builders.Build(() => HorizontalPicker.Build(Screen, height: 100, spacing: 20));
        for (var i = 0; i < 3; i++)
            picker.AddElement(Box($"{i}", 0, 0, 100, 100).Rect);
        LoadingPopUpWindow_core.Instance!.Show();
        Push(Key.Right);
        Player.Wheel = new(0, -1);
        Frames(1);
        Player.Wheel = default;
        slider.Owner.Add<SelectableSlider_core>().Enter(NavigationDirection.UP, true);
        Push(Key.Right);
        Assert.Equal((0, 0.5f), (picker.CurrentElementID, slider.Value));
    }

    [Fact]
    public void Nothing_is_asked_after_all_was_cancelled()
    {
        foreach (var name in (string[])["first", "second"])
            Message.Show(name, isSure => _answers.Add($"{name} {isSure}"));
        Frames(60);
        PopUpWindow.CancelAll();
        Frames(60);
        Assert.Equal(["first False", "second False"], _answers);
        Assert.False(Message.IsVisbile);
    }

    [Fact]
    public void What_is_asked_behind_a_window_waits_for_its_answer()
    {
        var button = Box("button", 0, 0, 100, 40);
        button.Add<Button>().Clicked.Add(() => _answers.Add("pressed behind it"));
        var node = button.Add<SelectableComponentUI>();
        Message.Show("Sure?", isSure => _answers.Add($"{isSure}"));
        node.Enter(NavigationDirection.UP, true);
        Frames(60);
        Push(Key.Enter);
        Frames(60);
        Assert.Equal(["False"], _answers);
        Assert.Same(node, RewiredMovraInputManager.Instance.CurrentSelectedComponent);
    }

    sealed class Notice : PopUpWindow
    {
        public void Show() => showWindow(defaultAnchorPosition);
        protected override void OnInstanceAwake() { }
        protected override void OnInstanceDestroy() { }
    }

    [Fact]
    public void Keys_press_the_only_button_of_a_window_and_not_what_lies_behind_it()
    {
        var button = Box("button", 0, 0, 100, 40);
        button.Add<Button>().Clicked.Add(() => _answers.Add("pressed behind it"));
        button.Add<SelectableComponentUI>().Enter(NavigationDirection.UP, true);
        var notice = Builders.Build(() => Ui.Node(Screen, "Notice").Add<Notice>(it =>
        {
            it.ConfirmButton = Ui.Button(it.Owner, "OK", () => { });
            it.ConfirmButton.Owner.Add<SelectableComponentUI>();
        }));
        notice.OnCloseWindowWithConfirmOption += isSure => _answers.Add($"{isSure}");
        notice.Show();
        Frames(60);
        Push(Key.Enter);
        Assert.Equal(["True"], _answers);
    }

    [Fact]
    public void Back_answers_only_what_lies_in_front()
    {
        _ = RewiredMovraInputManager.Instance;
        Message.Show("first", isSure => _answers.Add($"message {isSure}"));
        InputPopUpWindow_core.Instance.Show(ContentType.Standard, "", (isSure, _) => _answers.Add($"question {isSure}"), "Who?");
        Frames(60);
        Message.Close();
        Frames(60);
        Message.Show("second", isSure => _answers.Add($"message {isSure}"));
        Frames(60);
        Push(Key.Escape);
        Frames(60);
        Assert.Equal(["message False"], _answers);
        Push(Key.Escape);
        Push(Key.Escape);
        Assert.Equal(["message False", "question False"], _answers);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_is_written_while_a_question_opens_is_not_lost(bool isOpenedByKey)
    {
        var button = Box("button", 0, 0, 100, 40);
        button.Add<Button>().Clicked.Add(() =>
            InputPopUpWindow_core.Instance.Show(ContentType.Password, "", (isSure, text) => _answers.Add($"{isSure} {text}"), "Password?"));
        button.Add<SelectableComponentUI>().Enter(NavigationDirection.UP, true);
        if (isOpenedByKey)
        {
            Player.Keys.Add(Key.Enter);
            Frames(60);
            Player.Keys.Clear();
        }
        else
            Click(button.Get<Button>()!);
        Write("a");
        Frames(60);
        Write("b");
        Push(Key.Enter);
        Assert.Equal(["True ab"], _answers);
    }

    [Fact]
    public void Escape_closes_an_open_list_before_the_window_that_it_lies_in()
    {
        var question = InputPopUpWindow_core.Instance;
        question.Show(ContentType.Standard, "", (isSure, _) => _answers.Add($"{isSure}"), "Who?");
        var list = Ui.Dropdown<SelectableDropdown>(question.mainWindowTransform!.Owner, ["Ada", "Ben"]);
        Frames(60);
        list.Owner.GetOrAdd<SelectableComponentUI>().Enter(NavigationDirection.UP, true);
        Push(Key.Enter);
        Assert.True(list.Active);
        Push(Key.Escape);
        Assert.False(list.Active);
        Assert.Empty(_answers);
        Push(Key.Escape);
        Assert.Equal(["False"], _answers);
    }

    [Fact]
    public void Whoever_gets_no_name_can_ask_again_at_once()
    {
        Ask();
        Frames(60);
        Push(Key.Enter);
        Frames(60);
        Write("Ada");
        Push(Key.Enter);
        Frames(60);
        Assert.Equal(["", "Ada"], _answers);
        Assert.False(InputPopUpWindow_core.Instance.IsVisbile);

        void Ask() => InputPopUpWindow_core.Instance.Show(ContentType.Standard, "", (_, text) =>
        {
            _answers.Add(text);
            if (text.Length == 0)
                Ask();
        }, "Who?");
    }

    [Fact]
    public void A_question_is_answered_by_Enter_and_not_by_a_click_on_cancel()
    {
        var question = InputPopUpWindow_core.Instance;
        Ask();
        Write("Ada");
        Click(question.CancelButton!);
        Frames(60);
        Ask();
        Write("Ben");
        Push(Key.Enter);
        Frames(60);
        Assert.Equal(["False Ada", "True Ben"], _answers);

        void Ask()
        {
            question.Show(ContentType.Standard, "Name", (isSure, text) => _answers.Add($"{isSure} {text}"), "Who?", "  ");
            Frames(60);
        }
    }
}
