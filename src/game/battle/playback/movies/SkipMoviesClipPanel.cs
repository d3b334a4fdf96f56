using MapRoom.Hud;

namespace MapRoom.Playback;

public sealed class SkipMoviesClipPanel()
    : BattleHudItemOwner<SkipMoviesClipPanelView>("prefab/ui/battle_skip_movies_clips_panel"), ISkipMoviesClipPanel
{
    private SkipMoviesClipPanelView? _view;

    public event SkipMoviesClipPanelClickedDelegate? OnClicked;
    public event SkipMoviesClipPanelVisibilityDelegate? OnVisibilityChanged;

    public bool visible => _view is { visible: true };

    public void Show(bool allowSkipAnimations, bool forUserActions)
    {
        _view?.Show(allowSkipAnimations, forUserActions ? "battle/TAP_TO_SKIP_CURRENT_ACTION" : "battle/TAP_TO_SKIP");
        TellVisibility();
    }

    public void Hide()
    {
        _view?.Hide();
        TellVisibility();
    }

    protected override void Connect(SkipMoviesClipPanelView item)
    {
        _view = item;
        item.OnClicked += () => OnClicked?.Invoke();
        item.Hide();
    }

    private void TellVisibility() => Failsafe.Raise(OnVisibilityChanged, listener => listener(visible));
}
