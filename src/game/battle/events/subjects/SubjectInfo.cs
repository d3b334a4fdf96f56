using MapRoom.Diplomacy;

namespace MapRoom.Events;

public sealed class SubjectInfo(SubjectParameters parameters) : BaseObject, ISubjectInfo
{
    public bool isAlliancesChoosing => parameters.isAlliance;
    public IReadOnlyList<int> specificCountriesIds => parameters.specificCountriesIds;
    public CountriesRelations relationsToUser => parameters.relationsToUser;
    public bool isNeighbourToUser => parameters.isPlayerNeighbour;
    public int minRandom => parameters.minAmount;
    public int maxRandom => parameters.maxAmount;
    public int? militaryPowerIndicator => parameters.isMilitaryPowerImportant ? parameters.militaryPower : null;
}
