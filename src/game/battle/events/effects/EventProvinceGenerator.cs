namespace MapRoom.Events;

public sealed class EventProvinceGenerator(
    IProvincesRepository provincesRepository, ICountriesNeighborhoodProvider countriesNeighborhoodProvider, IRandom random)
    : BaseObject, IEventProvinceGenerator
{
    private const int All = -1;
    private const int NoFilter = -1;

    public IReadOnlyList<int> GenerateProvinces(
        EventProvincesParameters provincesInfo, IReadOnlyList<IPlayer> subject1, IReadOnlyList<IPlayer> subject2)
    {
        if (provincesInfo is { specificProvincesIds.Length: > 0 } or { minAmount: 0, maxAmount: 0 })
            return provincesInfo.specificProvincesIds;
        var fitting = provincesRepository.All().Where(province => IsProvinceFitsFilter(province, provincesInfo, subject1, subject2))
            .Select(province => province.id).ToList();
        return provincesInfo.minAmount == All
            ? fitting
            : random.Pick(random.Between(provincesInfo.minAmount, provincesInfo.maxAmount + 1), fitting);
    }

    private bool IsProvinceFitsFilter(
        IProvince province, EventProvincesParameters filter, IReadOnlyList<IPlayer> subject1, IReadOnlyList<IPlayer> subject2)
    {
        return IsOfKind(province, filter)
            && AnyOf(filter.ownerIndex, player => player.IsOwnerOf(province.id))
            && AnyOf(filter.neighbourIndex, player => countriesNeighborhoodProvider.IsProvinceNeighbourToCountry(player, province.id))
            && AnyOf(filter.divisionsOwnerIndex, player => player.army.troopsProvinces.Contains(province.id));

        bool AnyOf(int subjectIndex, Func<IPlayer, bool> fits) =>
            subjectIndex == NoFilter || (subjectIndex == 0 ? subject1 : subject2).Any(fits);
    }

    private static bool IsOfKind(IProvince province, EventProvincesParameters filter) =>
        (!filter.isKey || province.isKey) && (!filter.isStrategical || province.isStrategical)
        && (!filter.isArmed || province.armed) && (!filter.isOcean || province.isOcean);
}
