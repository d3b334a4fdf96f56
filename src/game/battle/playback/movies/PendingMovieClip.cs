namespace MapRoom.Playback;

/// <summary>A queued clip and whether the user may watch its place, as it was when the clip was queued.</summary>
public readonly record struct PendingMovieClip(IMovieClip movie, bool showAnimations);
