using System.Numerics;

namespace MapRoom.Tests.Gui;

[Collection("Screens")]
public sealed class ModalInputTests : IDisposable
{
    private readonly TestWindows _windows = new();
    private readonly List<bool> _answers = [];

    public void Dispose() => _windows.Dispose();

    [Fact]
    public void Tab_and_the_arrows_stay_inside_a_dialog()
    {
        var below = _windows.Open();
        Ask();

        Assert.Equal(["no", "yes", "no", "no", "yes", "yes"],
            new[] { Key.Tab, Key.Tab, Key.Tab, Key.Left, Key.Right, Key.Up }.Select(Focus));
        _windows.Press(Key.Enter);

        Assert.Equal([true], _answers);
        Assert.Equal(0, below.Clicks);
    }

    [Fact]
    public void The_keyboard_scrolls_a_list_to_the_focused_row_and_can_press_it()
    {
        var rows = string.Concat(Enumerable.Range(0, 8).Select(row => $"""<Plate Id="row{row}" Width="200" Height="60" />"""));
        var window = _windows.Make(
            moreControls: $"""<ScrollArea Margin="0, 100, 0, 0" Width="300" Height="150"><Column>{rows}</Column></ScrollArea>""");
        var pressed = new List<string>();
        foreach (var row in window.Root.GetChildren(recursive: true).OfType<Plate>())
            row.Click += (_, _) => pressed.Add(row.Id);
        window.Open();
        _windows.Pass();
        for (var presses = 0; presses < 3 && Focus(Key.Tab) != "row0"; presses++)
            _windows.Pass(1);

        foreach (var key in Enumerable.Repeat(Key.Down, 6).Append(Key.Tab).Concat(Enumerable.Repeat(Key.Up, 7)))
        {
            _windows.Press(key);
            _windows.Press(Key.Enter);
        }

        Assert.Equal("12345676543210", string.Concat(pressed.Select(id => id[^1])));
    }

    [Fact]
    public void Nothing_below_the_wait_takes_keys_or_clicks_and_the_focus_is_gone_after_it()
    {
        var below = _windows.Open();
        _windows.Pass();
        Assert.Equal("first", Focus(Key.Tab));

        _windows.Engine.ShowWaitDialog("", localizeMessage: false);
        _windows.Press(Key.Enter);
        Assert.Null(Focus(Key.Tab));
        Assert.Throws<InvalidOperationException>(() => _windows.Click("TestWindow/first"));
        _windows.Engine.HideWaitDialog();
        _windows.Pass();
        _windows.Press(Key.Enter);
        Assert.Equal(0, below.Clicks);

        _windows.Press(Key.Tab);
        _windows.Press(Key.Space);
        Assert.Equal(1, below.Clicks);
    }

    [Fact]
    public void A_press_that_Escape_interrupts_answers_neither_this_question_nor_the_next()
    {
        Ask();
        Ask();

        _windows.ChangeMouse("QuestionDialog/yes", isDown: true);
        _windows.Press(Key.Escape);
        _windows.Pass();
        _windows.ChangeMouse("QuestionDialog/yes", isDown: false);
        Assert.Equal([false], _answers);

        _windows.Pass();
        _windows.ChangeMouse("QuestionDialog/yes", isDown: true);
        _windows.ChangeMouse("QuestionDialog/yes", isDown: false);
        Assert.Equal([false, true], _answers);
    }

    [Theory]
    [InlineData(0.1f, 1)]
    [InlineData(0.4f, 1)]
    [InlineData(0.6f, 2)]
    public void A_hasty_click_does_not_answer_the_question_that_the_one_before_has_opened(float pause, int answers)
    {
        Ask();
        Ask();

        Click(_windows.CentreOf("QuestionDialog/yes"), times: 2, pause);

        Assert.Equal(answers, _answers.Count);
    }

    [Fact]
    public void A_quick_yes_counts_when_the_mouse_has_moved_there()
    {
        _windows.ClickCorner();

        _windows.Engine.ShowQuestionDialog("question", localizeQuestion: false, _answers.Add);
        _windows.Pass(frames: 18);
        Click(_windows.CentreOf("QuestionDialog/yes"), times: 1);

        Assert.Equal([true], _answers);
    }

    [Fact]
    public void Fifteen_clicks_at_four_a_second_close_as_many_messages_and_the_next_ones_leave_a_question_open()
    {
        for (var messages = 0; messages < 14; messages++)
            _windows.Engine.ShowMessageDialog("message", localizeMessage: false);
        _windows.Engine.ShowMessageDialog("message", localizeMessage: false,
            () => _windows.Engine.ShowQuestionDialog("question", localizeQuestion: false, _answers.Add));
        _windows.Pass();
        var placeOfBoth = _windows.CentreOf("MessageDialog/close") + new Vector2(60, 0);

        Click(placeOfBoth, times: 17);
        Assert.Equal((nameof(QuestionDialog), 0), (_windows.Engine.topMostWidget?.GetType().Name, _answers.Count));

        _windows.Pass();
        Click(placeOfBoth, times: 1);
        Assert.Equal([true], _answers);
    }

    [Fact]
    public void Clicks_at_four_a_second_close_a_message_but_not_the_one_with_a_title_behind_it()
    {
        var closed = new List<string>();
        foreach (var message in new[] { "message", "Surrender<hr>reason" })
            _windows.Engine.ShowMessageDialog(message, localizeMessage: false, () => closed.Add(message));
        _windows.Pass();
        var place = _windows.CentreOf("MessageDialog/close");

        Click(place, times: 3);
        Assert.Equal(["message"], closed);

        _windows.Pass();
        Click(place, times: 1);
        Assert.Equal(2, closed.Count);
    }

    [Fact]
    public void A_covered_control_refuses_the_click_and_names_what_lies_over_it()
    {
        _windows.Make(moreControls: """<Plate Id="cover" Width="101" Height="40" />""").Open();

        var refusal = Assert.Throws<InvalidOperationException>(() => _windows.Click("TestWindow/first"));

        Assert.Equal("TestWindow/first is covered by «TestWindow/cover»", refusal.Message);
    }

    [Fact]
    public void A_window_opened_twice_is_closed_once()
    {
        var below = _windows.Open();
        var window = _windows.Open();

        window.Open();
        window.Close();
        window.Close();

        Assert.Same(below, _windows.Engine.topMostWidget);
    }

    private void Ask()
    {
        _windows.Engine.ShowQuestionDialog("question", localizeQuestion: false, _answers.Add);
        _windows.Pass();
    }

    /// <summary>The button is held for 0.1 s, so the usual pause makes four clicks a second.</summary>
    private void Click(Vector2 place, int times, float pause = 0.15f)
    {
        for (; times > 0; times--)
        {
            _windows.ChangeMouse(place, isDown: true);
            _windows.Pass(frames: 5);
            _windows.ChangeMouse(place, isDown: false);
            _windows.Pass((int)MathF.Round(pause * 60) - 1);
        }
    }

    private string? Focus(Key key)
    {
        _windows.Press(key);
        return _windows.FocusedControl;
    }
}
