using MapRoom.Diplomacy;

namespace MapRoom.Economy;

/// <summary>A country's allies, enemies and partners in a truce.</summary>
public interface ICountryDiplomacyRelationsInfo
{
    IReadOnlyList<ICountryShortInfo> GetRelationGroupInfo(CountriesRelations relations);
}
