namespace MapRoom.Playback;

/// <summary>The settings of one playback run.</summary>
internal readonly record struct PlaybackSettings(bool userActionsClips, bool withAnimations, AnimationSkip skipWay);
