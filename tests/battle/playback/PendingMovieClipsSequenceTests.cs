using MapRoom.Tests.Kit;
using static MapRoom.Playback.BaseMovieClip.AsynchronousStatus;

namespace MapRoom.Tests.Battle;

public sealed class PendingMovieClipsSequenceTests
{
    private readonly Frames _frames = new();
    private readonly List<string> _diary = [];
    private readonly Stub<ICinemaCamera> _camera = new();
    private readonly Stub<ISkipMoviesClipPanel> _panel = new();
    private readonly Dialogs _dialogs = new();
    private readonly PendingMovieClipsSequence _sequence;
    private bool _isPanelVisible;

    public PendingMovieClipsSequenceTests()
    {
        _camera.Do(nameof(ICinemaCamera.AdjustZoomLevel),
            (CinemaCameraZoomLevelAdjusted done) => done(MapViewCameraZoomLevel.X3View2DLandscape));
        _camera.Do(nameof(ICinemaCamera.CenterCameraAt), (IReadOnlyList<int>? _, CinemaCameraCenteredDelegate done) => done());
        _panel.Do(nameof(ISkipMoviesClipPanel.Show), () => _isPanelVisible = true);
        _panel.Do(nameof(ISkipMoviesClipPanel.Hide), () => _isPanelVisible = false);
        _panel.Do(nameof(ISkipMoviesClipPanel.visible), () => _isPanelVisible);
        _sequence = new PendingMovieClipsSequence(_camera.Object, _panel.Object, _frames, _dialogs, _frames.Stage);
        _sequence.OnUserInputLockRequired += () => _diary.Add("lock");
        _sequence.OnUserInputMayBeUnlocked += () => _diary.Add("unlock");
    }

    [Fact]
    public void Plays_clips_one_after_another_and_lets_hidden_ones_pass_at_once()
    {
        var first = new TestClip(_diary, "first");
        var last = new TestClip(_diary, "last");
        Add(first, new TestClip(_diary, "counter", Never), last);
        Add(new TestClip(_diary, "far away"), isWatched: false);
        Play(AnimationSkip.AllAtOnce);
        Assert.Empty(_diary); // other listeners of the same event may still add their clips
        _frames.Run();
        Assert.Equal(["first"], _diary);
        first.End();
        first.End();
        Assert.Equal(["first", "counter", "last"], _diary);
        Assert.True(_isPanelVisible);
        last.End();
        Assert.Equal(["first", "counter", "last", "far away still", "finished"], _diary);
        Assert.False(_isPanelVisible);
    }

    [Fact]
    public void Many_clips_that_end_at_once_do_not_fill_the_stack()
    {
        for (var i = 0; i < 100_000; i++)
            Add(new TestClip(_diary, "clip", endsAtOnce: true));
        Play(AnimationSkip.NotAllowed);
        _frames.Run();
        Assert.Equal(100_001, _diary.Count);
    }

    [Fact]
    public void Second_call_during_a_run_changes_the_next_clip_and_is_answered_too()
    {
        var first = new TestClip(_diary, "first");
        var second = new TestClip(_diary, "second", Always);
        Add(first, second);
        Play(AnimationSkip.NotAllowed);
        _frames.Run();
        Play(AnimationSkip.NotAllowed, withAnimations: false);
        _frames.Run(3);
        Assert.Equal(["first"], _diary);
        first.End();
        second.End();
        Assert.Equal(["first", "second still", "finished", "finished"], _diary);
    }

    [Theory]
    [InlineData(AnimationSkip.NotAllowed, "first")]
    [InlineData(AnimationSkip.OneByOne, "first", "second")]
    [InlineData(AnimationSkip.AllAtOnce, "first", "second still", "finished")]
    public void Click_skips_what_the_policy_allows(AnimationSkip skipWay, params string[] expected)
    {
        Add(new TestClip(_diary, "first"), new TestClip(_diary, "second"));
        Play(skipWay);
        _frames.Run();
        _panel.Raise(nameof(ISkipMoviesClipPanel.OnClicked));
        Assert.Equal(expected, _diary);
    }

    [Fact]
    public void Skipped_replay_ends_at_home_without_the_way_there()
    {
        Add(new TestClip(_diary, "replay"), new TestClip(_diary, "home", Always));
        Play(AnimationSkip.AllAtOnce);
        _frames.Run();
        _camera.Calls.Clear();
        _panel.Raise(nameof(ISkipMoviesClipPanel.OnClicked));
        Assert.Equal([nameof(ICinemaCamera.JumpTo)], _camera.Calls);
        Assert.Equal(["replay", "home still"], _diary);
    }

    [Fact]
    public void Click_during_the_flight_home_does_not_leave_the_camera_halfway()
    {
        CinemaCameraCenteredDelegate? arrived = null;
        _camera.Do(nameof(ICinemaCamera.CenterCameraAt), (IReadOnlyList<int>? _, CinemaCameraCenteredDelegate done) => arrived = done);
        _camera.Do(nameof(ICinemaCamera.CancelMove), () => arrived!());
        _camera.With(nameof(ICinemaCamera.isMoving), true);
        Add(new TestClip(_diary, "home", Always));
        Play(AnimationSkip.AllAtOnce);
        _frames.Run();
        _panel.Raise(nameof(ISkipMoviesClipPanel.OnClicked));
        Assert.Equal(nameof(ICinemaCamera.JumpTo), _camera.Calls[^1]);
        Assert.Equal(["home still"], _diary);
    }

    [Theory]
    [InlineData(0.01f, 1)]
    [InlineData(0.5f, 31)]
    public void Waits_for_the_delay_before_a_clip(float delay, int frames)
    {
        Add(new TestClip(_diary, "clip", delay: delay));
        Play(AnimationSkip.NotAllowed);
        _frames.Run(frames - 1);
        Assert.Empty(_diary);
        _frames.Run(2);
        Assert.Equal(["clip"], _diary);
    }

    [Fact]
    public void Click_during_the_delay_starts_the_clip_without_animations()
    {
        Add(new TestClip(_diary, "clip", delay: 3));
        Play(AnimationSkip.AllAtOnce);
        _frames.Run(2);
        _panel.Raise(nameof(ISkipMoviesClipPanel.OnClicked));
        _frames.Run();
        Assert.Equal(["clip still"], _diary);
    }

    [Fact]
    public void Locks_input_only_for_the_clip_that_asks_for_it()
    {
        var locking = new TestClip(_diary, "opening", Always, lockUserInput: true);
        var popup = new TestClip(_diary, "popup", Never, requireUserInput: true);
        Add(locking, popup);
        Play(AnimationSkip.NotAllowed);
        _frames.Run();
        locking.End();
        popup.End();
        Assert.Equal(["lock", "opening", "unlock", "popup", "finished"], _diary);
    }

    [Fact]
    public void Nothing_can_be_opened_in_the_pause_before_a_window()
    {
        Add(new TestClip(_diary, "defeat", Always, requireUserInput: true, delay: 0.5f));
        Play(AnimationSkip.NotAllowed);
        _frames.Run(3);
        Assert.Equal(["lock"], _diary);
        _frames.Run(40);
        Assert.Equal(["lock", "unlock", "defeat"], _diary);
    }

    [Theory]
    [InlineData(true, "lock", "unlock", "question")]
    [InlineData(false, "question still")]
    public void A_question_waits_until_the_player_is_free_for_it(bool withAnimations, params string[] whenFree)
    {
        _dialogs.holdsReplay = true;
        var attack = new TestClip(_diary, "attack", Always);
        Add(attack, new TestClip(_diary, "question", Always, requireUserInput: true, delay: 0.5f));
        Play(AnimationSkip.NotAllowed, withAnimations);
        _frames.Run();
        attack.End();
        _frames.Run(60);
        Assert.Single(_diary);

        _dialogs.holdsReplay = false;
        _frames.Run(60);

        Assert.Equal(whenFree, _diary[1..].Where(entry => withAnimations || entry.Contains("question")));
    }

    [Fact]
    public void Failing_clip_does_not_hold_up_the_turn()
    {
        var failing = new Stub<IMovieClip>()
            .With(nameof(IMovieClip.IsAsynchronous), true)
            .Do(nameof(IMovieClip.Play), (Action)(() => throw new InvalidOperationException("broken")));
        _sequence.AddMovieClip(new PendingMovieClip(failing.Object, showAnimations: true));
        Play(AnimationSkip.NotAllowed);
        _frames.Run();
        Assert.Equal(["finished"], _diary);
    }

    [Theory]
    [InlineData(nameof(ISkipMoviesClipPanel.Show))]
    [InlineData(nameof(ISkipMoviesClipPanel.Hide))]
    [InlineData(nameof(ICinemaCamera.CenterCameraAt))]
    [InlineData("lock")]
    [InlineData("finished")]
    public void After_an_error_the_next_replay_plays_with_free_input(string broken)
    {
        _panel.Do(nameof(ISkipMoviesClipPanel.Show), () => { Break("Show"); _isPanelVisible = true; });
        _panel.Do(nameof(ISkipMoviesClipPanel.Hide), () => { Break("Hide"); _isPanelVisible = false; });
        _camera.Do(nameof(ICinemaCamera.CenterCameraAt),
            (IReadOnlyList<int>? _, CinemaCameraCenteredDelegate done) => { Break("CenterCameraAt"); done(); });
        _sequence.OnUserInputLockRequired += () => Break("lock");
        Add(new TestClip(_diary, "first", Always, delay: 0.05f, endsAtOnce: true, requireUserInput: true));
        Failsafe.Run("the turn's start", () => _sequence.ShowAnimations(
            userActionsClips: false, withAnimations: true, AnimationSkip.NotAllowed, () => Break("finished")));
        _frames.Run(10);
        Assert.Equal("", broken);
        Assert.Equal(_diary.Contains("lock"), _diary.Contains("unlock"));

        Add(new TestClip(_diary, "second", endsAtOnce: true));
        Play(AnimationSkip.NotAllowed);
        _frames.Run();

        Assert.Equal(["second", "finished"], _diary[^2..]);

        void Break(string step)
        {
            if (step != broken)
                return;
            broken = "";
            throw new InvalidOperationException(step);
        }
    }

    [Fact]
    public void Everybody_hears_of_the_end_of_a_replay()
    {
        var cinema = new Cinema(_sequence, new Stub<IProvinceInfoAccessProvider>().Object);
        cinema.OnMoviesFinished += () => throw new InvalidOperationException("listener");
        cinema.OnMoviesFinished += () => _diary.Add("heard");
        cinema.Play(userActionsClips: false, withAnimations: true, AnimationSkip.NotAllowed);
        _frames.Run();
        Assert.Equal(["heard"], _diary);
    }

    private void Add(params IMovieClip[] clips)
    {
        foreach (var clip in clips)
            Add(clip, isWatched: true);
    }

    private void Add(IMovieClip clip, bool isWatched) => _sequence.AddMovieClip(new PendingMovieClip(clip, isWatched));

    private void Play(AnimationSkip skipWay, bool withAnimations = true) =>
        _sequence.ShowAnimations(userActionsClips: false, withAnimations, skipWay, () => _diary.Add("finished"));
}
