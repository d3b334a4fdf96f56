using MapRoom.BattleView;
using MapRoom.Playback;

namespace MapRoom.Hud;

/// <summary>Lets a province pulse twice in a second.</summary>
internal sealed class PointToProvinceMovieClip(
    int provinceId, IProvincesMarks marks, IAsyncProcessor asyncProcessor, Stage stage)
    : BaseMovieClip(delayBeforePlayInSeconds: 0.2f, allowSkip: false, AsynchronousStatus.OnlyWithActiveAnimations, requireUserInput: false,
        lockUserInput: false, [provinceId])
{
    private const float Duration = 1, PulsesPerSecond = 2;

    public override void Play(bool showAnimations, MapViewCameraZoomLevel cameraZoomLevel, MovieClipFinishedDelegate? finishedCallback)
    {
        if (showAnimations)
            asyncProcessor.StartRoutine(Pulse(finishedCallback));
        else
            finishedCallback?.Invoke();
    }

    private IEnumerator Pulse(MovieClipFinishedDelegate? finishedCallback)
    {
        for (var time = 0f; time < Duration; time += stage.FrameTime)
        {
            marks.Shine(provinceId, GetBrightness(time));
            yield return null;
        }
        marks.Unmark([provinceId]);
        finishedCallback?.Invoke();
    }

    /// <summary>From the brightest to the darkest and back.</summary>
    private static float GetBrightness(float time) => MathF.Abs(1 - 2 * (time * PulsesPerSecond % 1));
}
