using System.Numerics;

namespace MapRoom.Tests.Engine;

public sealed class InputServiceTests
{
    private readonly InputService _input = new();

    [Fact]
    public void A_click_between_two_frames_is_seen_as_press_and_release()
    {
        _input.Change(MouseButton.Left, isDown: true, new Vector2(5, 6));
        _input.Change(MouseButton.Left, isDown: false, new Vector2(7, 6));
        _input.Move(new Vector2(100, 100));

        _input.BeginFrame();
        Assert.True(_input.WentDown(MouseButton.Left));
        Assert.Equal(new Vector2(5, 6), _input.MousePosition);

        _input.BeginFrame();
        Assert.False(_input.IsDown(MouseButton.Left));
        Assert.Equal(new Vector2(7, 6), _input.MousePosition);
    }

    [Fact]
    public void Losing_the_focus_lets_go_of_everything()
    {
        _input.Change(Key.Left, isDown: true);
        _input.BeginFrame();

        _input.Focus(false);
        _input.BeginFrame();

        Assert.False(_input.IsDown(Key.Left));
    }

    [Fact]
    public void Turns_of_the_wheel_add_up_within_a_frame()
    {
        _input.Turn(1);
        _input.Turn(1);

        _input.BeginFrame();
        Assert.Equal(2, _input.Wheel);

        _input.BeginFrame();
        Assert.Equal(0, _input.Wheel);
    }

    [Fact]
    public void Clicks_that_go_on_after_a_replay_reach_the_next_window_and_nothing_below_it()
    {
        Click();
        _input.DropBurst();
        Assert.Equal([false, false], [Click(), Click()]);

        ChangeWindow(isOpen: true);
        Assert.Equal([false, true], [Click(), Click()]);

        ChangeWindow(isOpen: false);
        Assert.Equal([false, false, false], [Click(), Click(), Click()]);

        _input.BeginFrame(seconds: 1);
        Assert.True(Click());
    }

    [Fact]
    public void A_hurried_click_after_a_replay_does_not_answer_the_next_window_but_the_later_ones_do()
    {
        Click();
        _input.DropBurst();
        ChangeWindow(isOpen: true);
        Assert.Equal([false, true], [Click(pauseBefore: 0.4f), Click(pauseBefore: 0.4f)]);

        ChangeWindow(isOpen: true);
        Assert.True(Click(pauseBefore: 0.4f));
    }

    private void ChangeWindow(bool isOpen)
    {
        _input.IsCaptured = isOpen;
        _input.DropSecondPress();
    }

    /// <summary>Returns whether the press was seen.</summary>
    private bool Click(float pauseBefore = 0)
    {
        _input.BeginFrame();
        _input.BeginFrame(pauseBefore);
        _input.Change(MouseButton.Left, isDown: true, Vector2.Zero);
        _input.BeginFrame();
        var isSeen = _input.WentDown(MouseButton.Left);
        _input.Change(MouseButton.Left, isDown: false, Vector2.Zero);
        _input.BeginFrame();
        return isSeen;
    }
}
