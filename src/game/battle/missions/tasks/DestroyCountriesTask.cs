using MapRoom.Diplomacy;

namespace MapRoom.Missions;

/// <summary>Certain countries, or a number of enemies, are destroyed.</summary>
public sealed class DestroyCountriesTask : Task<DestroyCountriesTaskParameters>
{
    private readonly ICountriesRelationsProvider _countriesRelationsProvider;
    private readonly IPlayersRepository _playersRepository;
    private readonly List<IPlayer> _countries;
    private readonly List<int> _destroyedCountries = [];

    public DestroyCountriesTask(ITaskInfo<DestroyCountriesTaskParameters> info, ICountriesRelationsProvider countriesRelationsProvider,
        IPlayersRepository playersRepository) : base(info)
    {
        _countriesRelationsProvider = countriesRelationsProvider;
        _playersRepository = playersRepository;
        _countries = [.. (parameters.countriesIds ?? []).Select(id => playersRepository.GetPlayerOf(id, info))];
        UpdateCounter();
    }

    private int remaining => _countries.Count(country => !country.isDestroyed);

    public override bool IsConditionPerformed()
    {
        if (parameters.amount is not { } amount)
            return remaining == 0;
        CountDestroyedEnemies();
        return remaining == 0 && _destroyedCountries.Count >= amount;
    }

    protected override int GetCurrentCounter() =>
        parameters.amount is { } amount ? Math.Max(remaining, amount - _destroyedCountries.Count - remaining) : remaining;

    protected override string GetCustomFullDescription()
    {
        if (parameters.countriesIds is { } ids)
            return ids.Length > 1 ? fullDescription.Fill("[countries_counter]", ids.Length - remaining) : shortDescription;
        return parameters.amount > 1 ? fullDescription.Fill("[amount_counter]", _destroyedCountries.Count) : shortDescription;
    }

    protected override void DoCustomSaveTo(BinaryWriter writer)
    {
        writer.Write(_destroyedCountries.Count);
        _destroyedCountries.ForEach(writer.Write);
    }

    protected override void DoCustomRestoreFrom(BinaryReader reader)
    {
        _destroyedCountries.Clear();
        for (var left = reader.ReadCount(sizeof(int)); left > 0; left--)
            _destroyedCountries.Add(reader.ReadCountryId(_playersRepository));
    }

    /// <summary>A country once counted stays counted, whatever becomes of the relations.</summary>
    private void CountDestroyedEnemies()
    {
        for (var i = 0; i < _playersRepository.playersTotal; i++)
        {
            var player = _playersRepository.GetPlayerAt(i);
            if (player.isDestroyed && player != _playersRepository.userPlayer && !_destroyedCountries.Contains(player.country.id)
                && WasEnemy(player))
                _destroyedCountries.Add(player.country.id);
        }
    }

    private bool WasEnemy(IPlayer player) => _countriesRelationsProvider.GetCountriesAlliancesRelations(
        _playersRepository.userPlayer.country.id, player.country.id, includeDestroyedCountries: true) == CountriesRelations.Enemy;
}
