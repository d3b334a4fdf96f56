using MapRoom.Diplomacy;

namespace MapRoom.Events;

public sealed class EventSubjectGenerator(
    IPlayersRepository playersRepository,
    ICountriesRelationsProvider relationsProvider,
    ICountriesNeighborhoodProvider neighborhoodProvider,
    IRandom random) : BaseObject, IEventSubjectGenerator
{
    private const int All = -1;

    public IReadOnlyList<IPlayer> GenerateSubject(ISubjectInfo subjectInfo, int mainPlayerId)
    {
        var main = mainPlayerId == EventSubject.User ? playersRepository.userPlayer : playersRepository.GetPlayerByCountryId(mainPlayerId);
        if (main == null)
            return [];
        if (subjectInfo.specificCountriesIds.Count > 0)
            return [.. GetFixedCountries(subjectInfo, main).Where(player => !player.isDestroyed).Distinct()];
        var candidates = subjectInfo.isAlliancesChoosing ? FindAlliances(subjectInfo, main) : FindCountries(subjectInfo, main);
        return [.. Choose([.. candidates], subjectInfo).SelectMany(players => players)];
    }

    private IEnumerable<IPlayer> GetFixedCountries(ISubjectInfo info, IPlayer main)
    {
        var named = GetPlayers(info.specificCountriesIds.Select(id => id == EventSubject.User ? main.country.id : id));
        return info.isAlliancesChoosing
            ? named.SelectMany(player => GetPlayers(relationsProvider.GetAllianceWith(player.country.id).allianceParticipants))
            : named;
    }

    /// <summary>Each country is a group of one, so that countries and alliances are chosen in the same way.</summary>
    private IEnumerable<IPlayer[]> FindCountries(ISubjectInfo info, IPlayer main) =>
        from player in playersRepository.All()
        where !player.isDestroyed && Fits(info, main, [player], GetRelations(main, player))
        select new[] { player };

    private IEnumerable<IPlayer[]> FindAlliances(ISubjectInfo info, IPlayer main) =>
        from index in Enumerable.Range(0, relationsProvider.alliancesTotal)
        let alliance = relationsProvider.GetAllianceAt(index)
        let members = GetPlayers(alliance.allianceParticipants)
        where Fits(info, main, members, alliance.GetRelationsTo(relationsProvider.GetAllianceWith(main.country.id)))
        select members;

    private bool Fits(ISubjectInfo info, IPlayer main, IPlayer[] group, CountriesRelations relations) =>
        (info.relationsToUser == CountriesRelations.None || info.relationsToUser == relations)
        && (!info.isNeighbourToUser || group.Any(player => neighborhoodProvider.IsCountriesNeighbors(player, main)));

    private IEnumerable<IPlayer[]> Choose(List<IPlayer[]> candidates, ISubjectInfo info)
    {
        if (info.minRandom == All)
            return candidates;
        var count = random.Between(info.minRandom, info.maxRandom + 1);
        if (count >= candidates.Count || info.militaryPowerIndicator is not { } indicator)
            return random.Pick(count, candidates);
        var weakestFirst = candidates.OrderBy(group => group.Sum(player => player.army.GetTroopsPower())).ToArray();
        return MilitaryPowerChoice.ChooseIndexes(weakestFirst.Length, count, indicator).Select(index => weakestFirst[index]);
    }

    private CountriesRelations GetRelations(IPlayer main, IPlayer other) =>
        relationsProvider.GetCountriesRelations(main.country.id, other.country.id, includeDestroyedCountries: false);

    /// <summary>One event serves several scenarios, and not every country takes part in each.</summary>
    private IPlayer[] GetPlayers(IEnumerable<int> countryIds) =>
        [.. countryIds.Select(playersRepository.GetPlayerByCountryId).OfType<IPlayer>()];
}
