namespace MapRoom.Economy;

public sealed class CountriesBattleInfoProvider(
    IBattleConfig battleConfig, ICountriesInfoRepository countriesInfoRepository, IPlayersRepository players)
    : AsyncDataInitializer, ICountriesBattleInfoProvider, IBattleProgressChunk
{
    private const int StartLevel = 1;

    private readonly OrderedDictionary<int, int> _countriesLevels = [];

    public string progressChunkId => "countries_level";

    public int GetLevelFor(int countryId) => _countriesLevels.GetValueOrDefault(countryId, StartLevel);

    public int GetChosenUniqieAbilityIndex(int countryId) => countryId == battleConfig.userCountryId ? battleConfig.uniquePassiveIndex : 0;

    public IPassiveAbility? GetUniqiePassiveAbilityInfo(int countryId, int index) =>
        countriesInfoRepository.GetUniquePassiveAbilityAt(countryId, index);

    public IEnumerable<IPassiveAbility>? GetAllPassiveAbilitiesAvailableAt(int countryId, int level) =>
        countriesInfoRepository.GetPassiveAbilitiesFor(countryId)?.Where(ability => ability.unlockLevel <= level);

    public int GetCountryExperience(int countryId) => countryId == battleConfig.userCountryId ? battleConfig.userCountryExperience : 0;

    public override IEnumerator LoadData()
    {
        foreach (var player in players.All())
            _countriesLevels.Add(player.country.id, StartLevel);
        yield break;
    }

    public byte[] GetInternalProgressChunkState() => SavedState.Write(writer =>
    {
        writer.Write(_countriesLevels.Count);
        foreach (var (countryId, level) in _countriesLevels)
        {
            writer.Write(countryId);
            writer.Write(level);
        }
    });

    public void RestoreInternalProgressChunkStateFrom(byte[] save)
    {
        var reader = SavedState.Read(save);
        _countriesLevels.Clear();
        for (var left = reader.ReadCount(2 * sizeof(int)); left > 0; left--)
            _countriesLevels.Add(reader.ReadCountryId(players), reader.ReadInt32());
    }
}
