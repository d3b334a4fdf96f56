namespace MapRoom.Missions;

public sealed class EndGameController : BaseObject, IEndGameController, IDisposable
{
    private readonly IEndGameModel _model;
    private readonly LazyWindow<IEndGameView> _window;

    public EndGameController(IGuiWidgetLoader guiWidgetLoader, IEndGameModel model)
    {
        _model = model;
        _window =
            new LazyWindow<IEndGameView>(guiWidgetLoader, "prefab/ui/widget/end_game", view => view.OnClosed += _ => model.LeaveBattle());
    }

    public event EndGameViewShown? OnShown;

    /// <summary>The battle is over, so it is left even when there is no summary to close.</summary>
    public void Show(bool isVictory) => _window.Use(view =>
    {
        view.Show(_model.GetInfo(isVictory));
        OnShown?.Invoke(isVictory);
    }, otherwise: _model.LeaveBattle);

    public void Dispose() => _window.Dispose();
}
