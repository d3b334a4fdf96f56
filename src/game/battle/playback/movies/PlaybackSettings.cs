namespace MapRoom.Playback;

/// <summary>The settings of one playback run.</summary>
internal readonly record struct PlaybackSettings(bool UserActionsClips, bool WithAnimations, AnimationSkip SkipWay);
