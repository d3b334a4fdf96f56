namespace MapRoom.World;

/// <summary>Gives every player its provinces, starting units and resources, and keeps the order of turns.</summary>
public sealed class PlayersRepository(IPlayer userPlayer, IAiPlayersRepository aiPlayers)
    : AsyncDataInitializer<IInitialIncomeConfig, IProvincesPropertiesConfig, ITroopsUnitsFactory>, IPlayersRepository
{
    private static readonly TroopsUnitType[] UnitTypes = Enum.GetValues<TroopsUnitType>();

    private IPlayer?[] _playersByCountry = [];

    public int playersTotal => aiPlayers.playersTotal;

    public int playersTotalWithGuerrilla => playersTotal + 1;

    public IPlayer userPlayer { get; } = userPlayer;

    public IPlayer GetPlayerAt(int playerIndex) => playerIndex == 0 ? userPlayer : aiPlayers.GetPlayerAt(playerIndex - 1);

    public IPlayer? GetPlayerByCountryId(int countryId) =>
        (uint)countryId < (uint)_playersByCountry.Length ? _playersByCountry[countryId] : null;

    public void PreparePlayersForNewTurn()
    {
        for (var i = 0; i < playersTotalWithGuerrilla; i++)
            GetPlayerAt(i).PrepareForNewTurn();
    }

    public override IEnumerator LoadData(
        IInitialIncomeConfig initialIncome, IProvincesPropertiesConfig provinces, ITroopsUnitsFactory unitsFactory)
    {
        FillPlayersByCountry();
        for (var i = 0; i < provinces.provincesTotal; i++)
            Settle(provinces.GetProvinceDataAt(i), unitsFactory);
        for (var i = 0; i < playersTotalWithGuerrilla; i++)
            GetPlayerAt(i).availableResources = initialIncome.GetInitialIncomeBy(GetPlayerAt(i).country.id);
        yield break;
    }

    private void FillPlayersByCountry()
    {
        var players = Enumerable.Range(0, playersTotalWithGuerrilla).Select(GetPlayerAt).ToArray();
        _playersByCountry = new IPlayer?[players.Max(static player => player.country.id) + 1];
        foreach (var player in players)
            _playersByCountry[player.country.id] ??= player;
    }

    private void Settle(ProvinceData province, ITroopsUnitsFactory unitsFactory)
    {
        if (province.provinceNeutral || GetPlayerByCountryId(province.initialOwnerCountryId) is not { } owner)
            return;
        owner.AddProvince(province.provinceId);
        owner.army.MoveUnitsTo(province.provinceId, CreateUnits(province, owner, unitsFactory));
    }

    private List<IPlayerArmyTroopsUnit> CreateUnits(ProvinceData province, IPlayer owner, ITroopsUnitsFactory unitsFactory)
    {
        var units = new List<IPlayerArmyTroopsUnit>();
        foreach (var type in UnitTypes)
            for (var left = province.GetUnitsTotal(type); left > 0; left--)
                units.Add(unitsFactory.CreateUnit(type, owner.country.id, owner == userPlayer)!);
        return units;
    }
}
