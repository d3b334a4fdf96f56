using MapRoom.Playback;

namespace MapRoom.Hud;

/// <summary>The refresh of a number in the HUD.</summary>
public delegate void HudCounterMovieClipFinished();

/// <summary>Changes a number when the replay has come to the event that changed it.</summary>
internal sealed class HudCounterMovieClip(HudCounterMovieClipFinished callback) : InstantMovieClip
{
    protected override void Show(bool withAnimations) => callback();
}
