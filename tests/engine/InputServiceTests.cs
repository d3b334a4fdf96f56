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

    /// <summary>The frame that draws the change does not count, and of later ones only those that were over before the press.</summary>
    [Theory]
    [InlineData(1 / 60f, 0.1f, 0, 7)]
    [InlineData(1 / 60f, 0.1f, 100, 4)]
    [InlineData(1 / 60f, 0.5f, 0, 31)]
    [InlineData(1 / 60f, 0.5f, 100, 16)]
    [InlineData(0.05f, 0.1f, 0, 3)]
    [InlineData(1, 0.5f, 0, 2)]
    public void A_press_counts_only_for_what_has_been_visible_for_a_moment(
        float frameSeconds, float seconds, float distance, int frames)
    {
        _input.WaitUntilSeen(seconds);

        var presses = 0;
        for (; !_input.IsDown(MouseButton.Left); presses++)
        {
            _input.Change(MouseButton.Left, isDown: false, Vector2.Zero);
            _input.Change(MouseButton.Left, isDown: true, new Vector2(distance * presses, 0));
            _input.BeginFrame(frameSeconds);
        }

        Assert.Equal(frames, presses);
    }

    [Theory]
    [InlineData(0.1f, true)]
    [InlineData(0.5f, false)]
    public void A_press_in_the_frame_of_the_change_does_not_reach_what_cannot_be_taken_back(float seconds, bool counts)
    {
        _input.Change(MouseButton.Left, isDown: true, Vector2.Zero);
        _input.BeginFrame();

        _input.WaitUntilSeen(seconds);

        Assert.Equal(counts, _input.WentDown(MouseButton.Left));
    }

    [Fact]
    public void A_listener_that_throws_ends_neither_the_frame_nor_the_others()
    {
        var heard = 0;
        _input.MouseUsed += static () => throw new InvalidOperationException();
        _input.MouseUsed += () => heard++;

        _input.Move(Vector2.One);
        _input.BeginFrame();

        Assert.Equal(1, heard);
    }
}
