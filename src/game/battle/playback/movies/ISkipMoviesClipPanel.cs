namespace MapRoom.Playback;

public delegate void SkipMoviesClipPanelClickedDelegate();
public delegate void SkipMoviesClipPanelVisibilityDelegate(bool isVisible);

/// <summary>Covers the screen while clips play and takes the click that skips them.</summary>
public interface ISkipMoviesClipPanel
{
    event SkipMoviesClipPanelClickedDelegate OnClicked;
    event SkipMoviesClipPanelVisibilityDelegate OnVisibilityChanged;

    void Show(bool allowSkipAnimations, bool forUserActions);

    bool visible { get; }

    void Hide();
}
