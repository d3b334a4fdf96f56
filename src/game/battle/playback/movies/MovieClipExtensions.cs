namespace MapRoom.Playback;

internal static class MovieClipExtensions
{
    /// <summary>For a clip within another one, which would wait for ever if this one threw.</summary>
    public static void PlayToEnd(this IMovieClip clip, bool showAnimations, MapViewCameraZoomLevel cameraZoomLevel, Action finished) =>
        Failsafe.Run($"clip {clip.GetType().Name}", ended => clip.Play(showAnimations, cameraZoomLevel, ended.Invoke), finished);
}
