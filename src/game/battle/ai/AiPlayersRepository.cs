namespace MapRoom.Ai;

public sealed class AiPlayersRepository(IProvincesFiltersFactory provincesFiltersFactory, IAiPlayersBehaviorsConfig behaviorsConfig)
    : AsyncDataInitializer<IProvincesPropertiesConfig, ICountriesRepository, IBattleConfig>, IAiPlayersRepository
{
    private readonly List<IPlayer> _players = [];

    public int playersTotal => _players.Count;

    public IPlayer GetPlayerAt(int playerIndex) => _players[playerIndex];

    public IPlayer? GetPlayerBy(int countryId) => _players.Find(player => player.country.id == countryId);

    /// <summary>Creates a player for every country that owns land at the start, in province order, and one for the guerrillas.</summary>
    public override IEnumerator LoadData(
        IProvincesPropertiesConfig provincesConfig, ICountriesRepository countriesRepository, IBattleConfig battleConfig)
    {
        int[] withoutPlayer = [countriesRepository.neutralCountryId, countriesRepository.oceanCountryId,
            countriesRepository.guerrillaCountryId, battleConfig.userCountryId];
        for (var i = 0; i < provincesConfig.provincesTotal; i++)
            if (provincesConfig.GetProvinceDataAt(i).initialOwnerCountryId is var owner && !withoutPlayer.Contains(owner)
                && GetPlayerBy(owner) == null)
                AddPlayer(owner, countriesRepository, battleConfig);
        AddPlayer(countriesRepository.guerrillaCountryId, countriesRepository, battleConfig);
        yield break;
    }

    private void AddPlayer(int countryId, ICountriesRepository countriesRepository, IBattleConfig battleConfig)
    {
        var country = countriesRepository.GetCountryBy(countryId)
            ?? throw new InvalidDataException(
                $"Country {countryId} owns a province of scenario '{battleConfig.selectedScenarioId}' but is not in configs/countries.");
        var preset = behaviorsConfig.GetPresetNameFor(countryId, battleConfig.selectedScenarioId);
        _players.Add(new AiPlayer(country, provincesFiltersFactory, preset));
    }
}
