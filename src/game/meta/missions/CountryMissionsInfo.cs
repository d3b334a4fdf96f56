/*
 * Holds the missions of one country together with the price that opens them all. The missions are
 * filled in once by the constructor, and looking up an unknown index throws.
 */
namespace MapRoom.Meta;

public sealed class CountryMissionsInfo : BaseObject, ICountryMissionsInfo
{
    /// <summary>
    /// Keyed by mission index but listed in the order given; two missions with the same index make
    /// the constructor throw.
    /// </summary>
    private readonly OrderedDictionary<int, IMissionInfo> _missionsList = [];

    public CountryMissionsInfo(CountryMissionsParameters parameters, IEnumerable<IMissionInfo> missions)
    {
        (id, tasksUnlockPrice) = (parameters.countryId, parameters.tasksUnlockPrice);
        foreach (var mission in missions)
            _missionsList.Add(mission.index, mission);
    }

    public int id { get; }
    public MetaPaymentPrice tasksUnlockPrice { get; }
    public IReadOnlyCollection<IMissionInfo> missions => _missionsList.Values;

    public IMissionInfo GetMissionBy(int index) => _missionsList.TryGetValue(index, out var mission)
        ? mission
        : throw new KeyNotFoundException($"The country {id} has no mission {index}");
}
