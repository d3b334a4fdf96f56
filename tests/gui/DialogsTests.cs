/*
 * Checks the order in which the engine shows messages, questions and the wait dialog, and who
 * hears of their end. Callbacks write to _answers through Answer, and Top names the uppermost
 * widget, or null when none is open. No game runs here: TestWindows supplies the engine, the
 * clicks and the keys.
 */
namespace MapRoom.Tests.Gui;

[Collection("Screens")]
public sealed class DialogsTests : IDisposable
{
    private readonly TestWindows _windows = new();
    private readonly List<string> _answers = [];

    private IGuiEngine Engine => _windows.Engine;

    private string? Top => Engine.topMostWidget?.GetType().Name;

    public void Dispose() => _windows.Dispose();

    [Fact]
    public void Everybody_who_shows_a_message_hears_of_its_end()
    {
        Engine.ShowMessageDialog("one", localizeMessage: false, () => Answer("one"));
        // The second message is requested while the first is open. It must wait its turn and keep
        // its own callback, so each click on the same button brings exactly one new answer.
        Engine.ShowMessageDialog("two", localizeMessage: false, () => Answer("two"));

        _windows.Click("MessageDialog/close");
        Assert.Equal(["one"], _answers);

        _windows.Click("MessageDialog/close");
        Assert.Equal(["one", "two"], _answers);
        Assert.Null(Top);
    }

    [Fact]
    public void The_next_text_waits_for_the_answer_to_the_last_one()
    {
        Engine.ShowQuestionDialog("first", localizeQuestion: false, _ =>
        {
            // The inner question is asked while the first one is being answered. Top is read right
            // after it and must be null: the new question opens only once the callback has
            // returned.
            Engine.ShowQuestionDialog("asked by the answer", localizeQuestion: false, isYes => Answer($"inner {isYes}"));
            Answer(Top ?? "nothing on top");
        });

        _windows.Click("QuestionDialog/yes");
        Assert.Equal(["nothing on top"], _answers);

        _windows.Click("QuestionDialog/no");
        Assert.Equal("inner False", _answers[^1]);
    }

    [Theory]
    [InlineData("diplomacy/ID_START_WAR_BY_FORCE_QUESTION", false)]
    [InlineData("battle/ID_END_TURN_CONFIRM", true)]
    public void Return_answers_a_question_but_never_starts_a_war(string question, bool isAnswered)
    {
        Engine.ShowQuestionDialog(question, localizeQuestion: true, isYes => Answer($"{isYes}"), "Belgium", "7");

        _windows.PressReturnOn("QuestionDialog/yes");
        _windows.Pass();

        // Both questions get the same key on the same button, and only the harmless one accepts
        // it. The question about war leaves the list empty.
        Assert.Equal(isAnswered ? ["True"] : [], _answers);
    }

    [Fact]
    public void A_question_opens_above_a_message_and_only_its_own_button_accepts()
    {
        Engine.ShowMessageDialog("message", localizeMessage: false);
        Engine.ShowQuestionDialog("question", localizeQuestion: false, isYes => Answer($"{isYes}"));
        Assert.Equal("QuestionDialog", Top);

        // Escape answers the question with no and goes no further: the message below stays open
        // and only one sound is played.
        _windows.Press(Key.Escape);

        Assert.Equal(["False"], _answers);
        Assert.Equal("MessageDialog", Top);
        Assert.Single(_windows.Sounds.Calls);
    }

    [Fact]
    public void The_wait_ends_with_the_last_who_waits_wherever_it_lies()
    {
        Engine.ShowWaitDialog("", localizeMessage: false);
        Engine.ShowWaitDialog("", localizeMessage: false);
        var above = _windows.Open();

        // Two have asked to wait, so the first call leaves the dialog open. It lies beneath
        // another window then and shows itself when that one closes.
        Engine.HideWaitDialog();
        above.Close();
        Assert.Equal("WaitDialog", Top);

        above.Open();
        // The last call comes while the dialog is covered. It must be closed there as well, or it
        // would reappear when the window above goes.
        Engine.HideWaitDialog();
        above.Close();
        Assert.Null(Top);
    }

    private void Answer(string text) => _answers.Add(text);
}
