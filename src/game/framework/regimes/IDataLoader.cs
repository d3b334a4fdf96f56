namespace MapRoom.Framework;

public delegate void GameDataLoadedDelegate(bool success);

/// <summary>Loads what the menus and the battles share.</summary>
public interface IDataLoader
{
    /// <summary>Adds exactly progressFactor to the progress on the way.</summary>
    void LoadData(IProgressable progressable, float progressFactor, GameDataLoadedDelegate? loadedCallback);

    void UnloadData(GameDataLoadedDelegate? loadedCallback);
}
