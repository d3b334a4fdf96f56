namespace MapRoom.Framework;

/// <summary>Loads the common data, then starts, switches and restarts regimes behind the loading screen.</summary>
public sealed class Game(
    ILoadingController loadingController, IDataLoader commonDataLoader, IGameRegimesProvider gameRegimesProvider,
    IGameExit gameExit) : BaseObject, IGame
{
    private const float CommonShare = 0.5f;

    public void Start()
    {
        ShowLoading();
        LoadGameData();
    }

    public void LoadRegime(string regimeId)
    {
        ShowLoading();
        gameRegimesProvider.LoadRegime(regimeId, loadingController, loadingProgressFactor: 1, StartRegime);
    }

    public void RestartGame()
    {
        ShowLoading();
        commonDataLoader.UnloadData(success => GoOn(success, LoadGameData));
    }

    private void ShowLoading()
    {
        loadingController.ClearProgress();
        loadingController.Show();
    }

    private void LoadGameData() =>
        commonDataLoader.LoadData(loadingController, CommonShare, success => GoOn(success, LoadFirstRegime));

    private void LoadFirstRegime() =>
        gameRegimesProvider.LoadDefaultRegime(loadingController, 1 - CommonShare, StartRegime);

    private void GoOn(bool success, Action next)
    {
        if (success)
            next();
        else
            gameExit.LeaveGame(confirm: false);
    }

    /// <summary>Start actions open windows, so the loading screen has to be gone.</summary>
    private void StartRegime(IGameRegime? loadedRegime)
    {
        loadingController.Hide();
        Log.Line($"The regime {loadedRegime?.id} runs");
        loadedRegime?.DoPostLoadingActions();
    }
}
