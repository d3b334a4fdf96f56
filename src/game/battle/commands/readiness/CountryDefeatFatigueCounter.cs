using MapRoom.Diplomacy;

namespace MapRoom.Commands;

/// <summary>The end of a country encourages its enemies.</summary>
public sealed class CountryDefeatFatigueCounter(
    ICountriesRelationsProvider relationsProvider, IFatigueFactorsRepository fatigueFactorsRepository)
    : AsyncDataInitializer<IPlayersRepository>, IReadinessChangeAction
{
    public event CountryReadinessChangedDelegate? OnReadinessChanged;

    public override IEnumerator LoadData(IPlayersRepository playersRepository)
    {
        for (var i = 0; i < playersRepository.playersTotal; i++)
            playersRepository.GetPlayerAt(i).OnDestroyed += PlayerDestroyed;
        yield break;
    }

    private void PlayerDestroyed(IPlayer player)
    {
        var destroyedId = player.country.id;
        var enemies = relationsProvider.GetAllianceWith(destroyedId).allianceEnemies.SelectMany(alliance => alliance.allianceParticipants);
        foreach (var enemyId in enemies.ToArray())
        {
            OnReadinessChanged?.Invoke(
                enemyId, fatigueFactorsRepository.GetReadinessChangeFor(ReadinessChangeAction.EnemyDefeat, enemyId, destroyedId,
                    baseFactor: 1));
        }
    }
}
