using System.Numerics;
using MapRoom.Diplomacy;

namespace MapRoom.World;

public sealed class Battle : AsyncDataInitializer, IBattle, IBattleProgressChunk
{
    /// <summary>Where the units of an uprising come from.</summary>
    public const int UprisingProvinceId = -2;

    private const int NoOwner = -1;

    private readonly IPlayersRepository _players;
    private readonly ICountriesRepository _countries;
    private readonly IProvincesRepository _provinces;
    private readonly ICountriesRelationsProvider _relations;
    private int _activePlayerIndex;
    private int _minProvinceId;
    private int[] _provincesOwners = [];

    public Battle(IPlayersRepository playersRepository, ICountriesRepository countriesRepository,
        IProvincesRepository provincesRepository, ICountriesRelationsProvider relationsProvider)
    {
        (_players, _countries, _provinces, _relations) = (playersRepository, countriesRepository, provincesRepository, relationsProvider);
        currentPlayer.OnMovesCompleted += EndCurrentPlayerTurn;
    }

    public event BattleCurrentPlayerChangedDelegate? OnCurrentPlayerChanged;
    public event BattleNewTurnStartedDelegate? OnNewTurnStarted;
    public event RefreshBattleViewDelegate? OnRefreshBattleView;
    public event ProvinceOwnerChangedDelegate? OnProvinceOwnerChanged;

    public int turnNumber { get; private set; } = 1;

    public IPlayer currentPlayer => _players.GetPlayerAt(_activePlayerIndex);

    public IPlayer userPlayer => _players.userPlayer;

    public string progressChunkId => "battle";

    public bool HasProvince(int provinceId) => provinceId >= _minProvinceId && provinceId - _minProvinceId < _provincesOwners.Length;

    public bool IsUserProvince(int provinceId) => userPlayer.IsOwnerOf(provinceId);

    public bool IsUserCountry(int countryId) => countryId == userPlayer.country.id;

    public bool IsNeutralProvince(int provinceId) => GetProvinceOwnerId(provinceId) == _countries.neutralCountryId;

    public bool IsNeutralWaterProvince(int provinceId) => IsNeutralProvince(provinceId) && IsWaterProvince(provinceId);

    public bool IsWaterProvince(int provinceId) => GetProvinceBy(provinceId).isOcean;

    public bool IsProvinceKey(int provinceId) => GetProvinceBy(provinceId).isKey;

    public bool IsProvinceCapital(int provinceId) => GetProvinceBy(provinceId).isCapital;

    public bool IsProvinceStrategical(int provinceId) => GetProvinceBy(provinceId).isStrategical;

    public bool IsProvinceDock(int provinceId) => GetProvinceBy(provinceId).dock;

    public bool IsArmedProvince(int provinceId) => GetProvinceBy(provinceId).armed;

    public bool IsPortProvince(int provinceId) => GetProvinceBy(provinceId).isPort;

    public bool IsKeyProvinceFor(int provinceId, int countryId) =>
        IsProvinceKey(provinceId) && GetProvinceInitialOwnerId(provinceId) == countryId;

    public bool CanCountriesAttackEachOther(int countryId1, int countryId2) => CanFight(countryId1, countryId2)
        && (HasGuerrillas(countryId1, countryId2) || GetRelations(countryId1, countryId2) != CountriesRelations.Ally);

    public bool AreInEnemiesRelations(int countryId1, int countryId2) => CanFight(countryId1, countryId2)
        && (HasGuerrillas(countryId1, countryId2) || GetRelations(countryId1, countryId2) == CountriesRelations.Enemy);

    public bool HasCountryEnemies(int countryId)
    {
        for (var i = 0; i < _players.playersTotal; i++)
            if (AreInEnemiesRelations(_players.GetPlayerAt(i).country.id, countryId))
                return true;
        return false;
    }

    public int GetProvinceOwnerId(int provinceId) => provinceId switch
    {
        >= 0 => _provincesOwners[provinceId - _minProvinceId],
        UprisingProvinceId => _countries.guerrillaCountryId,
        _ => currentPlayer.country.id,
    };

    public int GetProvinceInitialOwnerId(int provinceId) => GetProvinceBy(provinceId).initialOwnerCountryId;

    public Rgba GetCountryColor(int countryId) => _countries.GetCountryBy(countryId)!.provincesColor;

    public IPlayerArmyTroops? GetProvinceTroops(int provinceId) => FindOwner(provinceId)?.army.GetTroopsAt(provinceId);

    public IProvince GetProvinceBy(int provinceId) => _provinces.GetProvinceBy(provinceId);

    public IReadOnlyList<IProvinceNeighbour> GetProvinceNeighbours(int provinceId) => GetProvinceBy(provinceId).neighbours;

    public IPlayer? GetPlayer(int countryId) => _players.GetPlayerByCountryId(countryId);

    public void SetWaterProvinceNeutral(int provinceId)
    {
        if (FindOwner(provinceId) is not { } owner)
            return;
        owner.RemoveProvince(provinceId);
        _provincesOwners[provinceId - _minProvinceId] = _countries.neutralCountryId;
        TellNewOwner(owner.country.id, NoOwner, provinceId);
    }

    public void OccupyProvince(int provinceId, IPlayer newOwner)
    {
        var oldOwner = FindOwner(provinceId);
        if (oldOwner == newOwner) // taking it from itself would cost the player the troops there
            return;
        oldOwner?.RemoveProvince(provinceId);
        newOwner.AddProvince(provinceId);
        _provincesOwners[provinceId - _minProvinceId] = newOwner.country.id;
        TellNewOwner(oldOwner?.country.id ?? NoOwner, newOwner.country.id, provinceId);
    }

    public void SyncWithView() => OnRefreshBattleView?.Invoke();

    public float GetWorldDistanceBetween(int sourceProvinceId, int destinationProvinceId) =>
        GetDistance(GetProvinceBy(sourceProvinceId), GetProvinceBy(destinationProvinceId));

    public IReadOnlyList<int> GetProvincesWithinRange(int sourceProvinceId, float range)
    {
        var source = GetProvinceBy(sourceProvinceId);
        var found = new List<int>();
        for (var i = 0; i < _provinces.provincesTotal; i++)
            if (_provinces.GetProvinceAt(i) is var province && province != source && GetDistance(source, province) <= range)
                found.Add(province.id);
        return found;
    }

    public override IEnumerator LoadData()
    {
        _minProvinceId = _provinces.GetProvinceAt(0).id;
        _provincesOwners = new int[_provinces.provincesTotal];
        for (var i = 0; i < _provincesOwners.Length; i++)
        {
            var initialOwnerId = _provinces.GetProvinceAt(i).initialOwnerCountryId;
            _provincesOwners[i] = initialOwnerId == _countries.oceanCountryId ? _countries.neutralCountryId : initialOwnerId;
        }
        yield break;
    }

    public byte[] GetInternalProgressChunkState() => SavedState.Write(writer =>
    {
        writer.Write(turnNumber);
        foreach (var ownerId in _provincesOwners)
            writer.Write(ownerId);
    });

    public void RestoreInternalProgressChunkStateFrom(byte[] save)
    {
        var reader = SavedState.Read(save);
        turnNumber = reader.ReadInt32();
        for (var i = 0; i < _provincesOwners.Length; i++)
            _provincesOwners[i] = reader.ReadInt32();
    }

    /// <summary>The troops that have taken the province move in after this.</summary>
    private void TellNewOwner(int oldOwnerId, int newOwnerId, int provinceId) =>
        Failsafe.Raise(OnProvinceOwnerChanged, listener => listener(oldOwnerId, newOwnerId, provinceId));

    private void EndCurrentPlayerTurn()
    {
        currentPlayer.OnMovesCompleted -= EndCurrentPlayerTurn;
        do
            _activePlayerIndex++;
        while (_activePlayerIndex < _players.playersTotalWithGuerrilla && currentPlayer.isDestroyed);
        if (_activePlayerIndex >= _players.playersTotalWithGuerrilla)
            StartNewTurn();
        currentPlayer.OnMovesCompleted += EndCurrentPlayerTurn; // first, since a listener below may end the new turn at once
        Failsafe.Raise(OnCurrentPlayerChanged, static listener => listener());
    }

    private void StartNewTurn()
    {
        turnNumber++;
        Failsafe.Run("preparing the players for a new turn", _players.PreparePlayersForNewTurn);
        _activePlayerIndex = 0;
        Failsafe.Raise(OnNewTurnStarted, static listener => listener());
    }

    private IPlayer? FindOwner(int provinceId)
    {
        if (GetPlayer(GetProvinceOwnerId(provinceId)) is { } recorded && recorded.IsOwnerOf(provinceId))
            return recorded;
        for (var i = 0; i < _players.playersTotalWithGuerrilla; i++) // while a province changes hands, its record is behind
            if (_players.GetPlayerAt(i).IsOwnerOf(provinceId))
                return _players.GetPlayerAt(i);
        return null;
    }

    private bool CanFight(int countryId1, int countryId2) =>
        countryId1 != countryId2 && IsBelligerent(countryId1) && IsBelligerent(countryId2);

    private bool IsBelligerent(int countryId) => countryId != _countries.neutralCountryId && countryId != _countries.oceanCountryId;

    private bool HasGuerrillas(int countryId1, int countryId2) =>
        countryId1 == _countries.guerrillaCountryId || countryId2 == _countries.guerrillaCountryId;

    private CountriesRelations GetRelations(int countryId1, int countryId2) =>
        _relations.GetCountriesRelations(countryId1, countryId2, includeDestroyedCountries: false);

    private static float GetDistance(IProvince one, IProvince other) =>
        Vector2.Distance(new Vector2(one.center.X, one.center.Z), new Vector2(other.center.X, other.center.Z));
}
