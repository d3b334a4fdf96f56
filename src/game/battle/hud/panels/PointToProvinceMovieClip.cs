using MapRoom.BattleView;
using MapRoom.Playback;

namespace MapRoom.Hud;

/// <summary>Lets a province pulse for a second.</summary>
internal sealed class PointToProvinceMovieClip(
    int provinceId, IProvincesColorScheme provincesColorScheme, IAsyncProcessor asyncProcessor, Stage stage)
    : BaseMovieClip(delayBeforePlayInSeconds: 0.2f, allowSkip: false, AsynchronousStatus.OnlyWithActiveAnimations, requireUserInput: false,
        lockUserInput: false, [provinceId])
{
    private const float Duration = 1;
    private const float Darkest = 0.5f;
    private const float Alpha = 0.5f;

    /// <summary>0.006 per frame at 60 fps, independent of the actual frame rate.</summary>
    private const float ChangePerSecond = 0.006f * 60;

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
            var brightness = GetBrightness(time);
            provincesColorScheme.SetProvinceColor(provinceId, new Rgba(brightness, brightness, brightness, Alpha));
            yield return null;
        }
        provincesColorScheme.ResetProvinceColor(provinceId);
        finishedCallback?.Invoke();
    }

    /// <summary>From white down to the darkest grey and back.</summary>
    private static float GetBrightness(float time)
    {
        var way = time * ChangePerSecond % (2 * (1 - Darkest));
        return Darkest + MathF.Abs(1 - Darkest - way);
    }
}
