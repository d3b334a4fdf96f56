namespace MapRoom.Tests.Battle;

/// <summary>A clip that records how it was played and ends when the test says so.</summary>
internal sealed class TestClip(
    List<string> diary,
    string name,
    BaseMovieClip.AsynchronousStatus status = BaseMovieClip.AsynchronousStatus.OnlyWithActiveAnimations,
    float delay = 0,
    bool endsAtOnce = false,
    bool requireUserInput = false,
    bool lockUserInput = false) : BaseMovieClip(delay, allowSkip: true, status, requireUserInput, lockUserInput, eventProvinces: null)
{
    private MovieClipFinishedDelegate? _finished;

    public override void Play(bool showAnimations, MapViewCameraZoomLevel cameraZoomLevel, MovieClipFinishedDelegate? finishedCallback)
    {
        diary.Add(showAnimations ? name : $"{name} still");
        _finished = finishedCallback;
        if (endsAtOnce)
            End();
    }

    public override void SkipAnimations() => End();

    public void End() => _finished?.Invoke();
}
