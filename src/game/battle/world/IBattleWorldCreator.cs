namespace MapRoom.World;

/// <summary>None when nothing lies at the address.</summary>
public delegate void BattleAssetLoadedDelegate<in T>(T? asset);

/// <summary>Makes battle objects in named nodes of the scene and keeps the assets that the battle shares.</summary>
public interface IBattleWorldCreator
{
    /// <summary>A copy of the template at the container's origin; at the top of the scene when no container has that id.</summary>
    T InstantiateObjectInside<T>(Template template, string containerId) where T : class;

    Node? GetObjectsContainerBy(string containerId);

    /// <summary>Loads an asset that stays until the battle ends.</summary>
    void GetBattleCommonAsset<T>(string assetId, BattleAssetLoadedDelegate<T> loadedCallback) where T : class;
}
