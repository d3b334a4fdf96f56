namespace MapRoom.World;

/// <summary>One provider for every country with a player. The guerrillas have none.</summary>
public abstract class BonusesRepository<T, P, R> : AsyncDataInitializer<IPlayersRepository>, IBonusesRepository<P, R>
    where T : class, P, R, new() where P : class where R : class
{
    private T?[] _countriesBonuses = [];

    public P? GetProviderForCountry(int countryId) => Find(countryId);

    public R? GetRegistatorForCountry(int countryId) => Find(countryId);

    public override IEnumerator LoadData(IPlayersRepository playersRepository)
    {
        for (var i = 0; i < playersRepository.playersTotal; i++)
            Add(playersRepository.GetPlayerAt(i).country.id);
        yield break;
    }

    private void Add(int countryId)
    {
        if (countryId >= _countriesBonuses.Length)
            Array.Resize(ref _countriesBonuses, countryId + 1);
        _countriesBonuses[countryId] = new T();
    }

    private T? Find(int countryId) => (uint)countryId < (uint)_countriesBonuses.Length ? _countriesBonuses[countryId] : null;
}
