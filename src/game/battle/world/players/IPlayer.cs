namespace MapRoom.World;

public delegate void PlayerTurnEndedDelegate();
public delegate void PlayerResourcesAmountChangedDelegate();
public delegate void PlayerReadinessChangedDelegate();
public delegate void PlayerDestroyedDelegate(IPlayer player);

/// <summary>One side of the battle: a country with its provinces, army, resources and readiness for war.</summary>
public interface IPlayer
{
    event PlayerTurnEndedDelegate OnMovesCompleted;

    event PlayerResourcesAmountChangedDelegate OnResourcesAmountChanged;

    event PlayerReadinessChangedDelegate OnReadinessChanged;

    /// <summary>The last land province is lost.</summary>
    event PlayerDestroyedDelegate OnDestroyed;

    /// <summary>The readiness was set to 0.</summary>
    event PlayerDestroyedDelegate OnDestroyedByFatigue;

    string behaviorPreset { get; }

    ICountry country { get; }

    /// <summary>Owns no land province.</summary>
    bool isDestroyed { get; }

    PlayerControllerType controllerType { get; }

    bool IsOwnerOf(int provinceId);

    int provincesTotal { get; }

    int GetProvincesCount(string provincesFilterId);

    /// <summary>A new list, in the order of acquisition.</summary>
    List<int> GetAllProvinces(string provincesFilterId);

    void AddProvince(int provinceId);

    /// <summary>In the order of acquisition; -1 past the end.</summary>
    int GetProvinceAt(int provinceIndex);

    /// <summary>The troops there are lost with it.</summary>
    void RemoveProvince(int provinceId);

    IPlayerArmy army { get; }

    int availableResources { get; set; }

    int minimumResourcesIncome { get; set; }

    int resourcesLimit { get; }

    int maxTurnIncome { get; }

    /// <summary>From 0 to 100.</summary>
    float readiness { get; set; }

    void FinishMoves();

    void PrepareForNewTurn();

    byte[] GetInternalState();

    void RestoreInternalStateFrom(byte[] playerState);
}
