namespace MapRoom.Framework;

public delegate void GameRegimeDataLoadedDelegate(bool success);
public delegate void GameRegimeDataUnloadedDelegate();

/// <summary>One mode of the game: the menus, or a battle.</summary>
public interface IGameRegime
{
    string id { get; }

    void Start(IProgressable progressable, float progressFactor, GameRegimeDataLoadedDelegate? startedCallback);

    void End(GameRegimeDataUnloadedDelegate? finishedCallback);

    void DoPostLoadingActions();
}
