namespace MapRoom.Framework;

/// <summary>The requested regime runs; null when it failed.</summary>
public delegate void GameRegimeChangedDelegate(IGameRegime? loadedRegime);

/// <summary>Ends the running regime, cleans up and starts the next one.</summary>
public interface IGameRegimesProvider
{
    void LoadDefaultRegime(ILoadingController loadingController, float loadingProgressFactor, GameRegimeChangedDelegate? loadedCallback);

    void LoadRegime(
        string regimeId, ILoadingController loadingController, float loadingProgressFactor, GameRegimeChangedDelegate? loadedCallback);
}
