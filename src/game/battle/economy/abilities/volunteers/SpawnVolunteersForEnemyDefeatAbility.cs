using MapRoom.Diplomacy;

namespace MapRoom.Economy;

/// <summary>Volunteers come when an enemy country is destroyed.</summary>
public sealed class SpawnVolunteersForEnemyDefeatAbility : SpawnVolunteersAbility
{
    private readonly ICountriesRelationsProvider _relations;

    public SpawnVolunteersForEnemyDefeatAbility(
        IPassiveAbilityParameters ability, IVolunteersSpawner spawner, IPlayersRepository players, ICountriesRelationsProvider relations)
        : base(ability, spawner)
    {
        _relations = relations;
        foreach (var player in players.All())
            player.OnDestroyed += OnPlayerDestroyed;
    }

    private void OnPlayerDestroyed(IPlayer player)
    {
        var relation = _relations.GetCountriesAlliancesRelations(owner.country.id, player.country.id, includeDestroyedCountries: true);
        if (relation == CountriesRelations.Enemy)
            SpawnVolunteers();
    }
}
