namespace MapRoom.Playback;

/// <summary>Called once when a clip ends.</summary>
public delegate void MovieClipFinishedDelegate();

/// <summary>What one event of the battle shows on the map and in the windows.</summary>
public interface IMovieClip
{
    /// <summary>The pause between the camera's arrival and the clip.</summary>
    float delayBeforePlayInSeconds { get; }

    bool allowSkip { get; }

    /// <summary>Whether the playback moves the camera there and waits for the clip's end.</summary>
    bool IsAsynchronous(bool animationsShouldBeShow);

    /// <summary>The playback waits for the user's answer even when nothing is animated.</summary>
    bool requireUserInput { get; }

    bool lockUserInput { get; }

    /// <summary>It may lie in the queue for the rest of the user's turn, so nothing should be put off until it has played.</summary>
    bool waitsForNextPlayback { get; }

    void Play(bool showAnimations, MapViewCameraZoomLevel cameraZoomLevel, MovieClipFinishedDelegate? finishedCallback);

    /// <summary>Fast-forwards a playing clip to its end; the finished callback is still called.</summary>
    void SkipAnimations();

    /// <summary>Where the clip happens; null when it has no location and is always visible.</summary>
    IReadOnlyList<int>? eventProvinces { get; }
}
