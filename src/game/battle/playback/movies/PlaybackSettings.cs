namespace MapRoom.Playback;

/// <summary>What one call for a run asks of it.</summary>
internal readonly record struct PlaybackSettings(bool UserActionsClips, bool WithAnimations, AnimationSkip SkipWay);
