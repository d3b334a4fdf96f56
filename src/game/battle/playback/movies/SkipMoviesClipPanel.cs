namespace MapRoom.Playback;

public sealed class SkipMoviesClipPanel : AsyncDataInitializer<IAssetsContainer, IBattleHud>, ISkipMoviesClipPanel, IDisposable
{
    private SkipMoviesClipPanelView? _view;
    private IAssetEntity<Template>? _template;

    public event SkipMoviesClipPanelClickedDelegate? OnClicked;

    public bool visible => _view is { visible: true };

    public override IEnumerator LoadData(IAssetsContainer assetsContainer, IBattleHud hud)
    {
        _template = assetsContainer.LoadAssetAsync<Template>("prefab/ui/battle_skip_movies_clips_panel");
        yield return _template;
        hud.AddItem(_template.obj!, Connect);
    }

    public void Show(bool allowSkipAnimations, bool forUserActions) =>
        _view?.Show(allowSkipAnimations, forUserActions ? "battle/TAP_TO_SKIP_CURRENT_ACTION" : "battle/TAP_TO_SKIP");

    public void Hide() => _view?.Hide();

    public void Dispose() => _template?.Release();

    private void Connect(BattleHudItem added)
    {
        if (added is not SkipMoviesClipPanelView view)
            return;
        _view = view;
        view.OnClicked += () => OnClicked?.Invoke();
        view.Hide();
    }
}
