namespace MapRoom.World;

public delegate void BattleCurrentPlayerChangedDelegate();
public delegate void BattleNewTurnStartedDelegate();
public delegate void RefreshBattleViewDelegate();

/// <summary>Owners are country ids; -1 stands for none.</summary>
public delegate void ProvinceOwnerChangedDelegate(int oldOwnerId, int newOwnerId, int provinceId);

/// <summary>The campaign being played: who owns what, which turn it is and who is acting.</summary>
public interface IBattle
{
    event BattleCurrentPlayerChangedDelegate OnCurrentPlayerChanged;

    event BattleNewTurnStartedDelegate OnNewTurnStarted;

    event RefreshBattleViewDelegate OnRefreshBattleView;

    event ProvinceOwnerChangedDelegate OnProvinceOwnerChanged;

    bool HasProvince(int provinceId);

    bool IsUserProvince(int provinceId);

    bool IsUserCountry(int countryId);

    bool IsNeutralProvince(int provinceId);

    bool IsNeutralWaterProvince(int provinceId);

    bool IsWaterProvince(int provinceId);

    bool IsProvinceKey(int provinceId);

    bool IsProvinceCapital(int provinceId);

    bool IsProvinceStrategical(int provinceId);

    bool IsProvinceDock(int provinceId);

    /// <summary>A key province that belonged to the country at the start.</summary>
    bool IsKeyProvinceFor(int provinceId, int countryId);

    /// <summary>Allies cannot; a truce or neutrality forbids nothing here.</summary>
    bool CanCountriesAttackEachOther(int countryId1, int countryId2);

    bool AreInEnemiesRelations(int countryId1, int countryId2);

    bool HasCountryEnemies(int countryId);

    /// <summary>The owner's country id. Troops from the sea (-1) are the current player's, an uprising (-2) the guerrillas'.</summary>
    int GetProvinceOwnerId(int provinceId);

    int GetProvinceInitialOwnerId(int provinceId);

    Rgba GetCountryColor(int countryId);

    /// <summary>The owner's troops in a province, perhaps empty; null when it has no owner or he has never had any there.</summary>
    IPlayerArmyTroops? GetProvinceTroops(int provinceId);

    IProvince GetProvinceBy(int provinceId);

    IReadOnlyList<IProvinceNeighbour> GetProvinceNeighbours(int provinceId);

    bool IsArmedProvince(int provinceId);

    bool IsPortProvince(int provinceId);

    /// <summary>Starts at 1.</summary>
    int turnNumber { get; }

    IPlayer currentPlayer { get; }

    IPlayer userPlayer { get; }

    IPlayer? GetPlayer(int countryId);

    /// <summary>Takes a sea province from its owner; the new owner is reported as -1.</summary>
    void SetWaterProvinceNeutral(int provinceId);

    /// <summary>Gives a province to a player; the former owner loses it with all troops there.</summary>
    void OccupyProvince(int provinceId, IPlayer newOwner);

    /// <summary>Asks the views to read everything again.</summary>
    void SyncWithView();

    /// <summary>From centre to centre, heights ignored.</summary>
    float GetWorldDistanceBetween(int sourceProvinceId, int destinationProvinceId);

    /// <summary>The provinces around a province, itself left out.</summary>
    IReadOnlyList<int> GetProvincesWithinRange(int sourceProvinceId, float range);
}
