namespace MapRoom.Framework;

public delegate void AssetLoadedDelegate<in T>(T? asset);

/// <summary>One load of one asset. Yield it in a routine to wait for its end.</summary>
public interface IAssetEntity<out T> : IEnumerator where T : class
{
    event AssetLoadedDelegate<T> OnLoaded;

    /// <summary>Null until it has loaded, and when the asset is missing.</summary>
    T? obj { get; }

    /// <summary>The loaded asset, for callers that cannot go on without it. Throws with the address when it is missing.</summary>
    T Demand();

    /// <summary>Lets a large asset go before its scene ends.</summary>
    void Release();
}
