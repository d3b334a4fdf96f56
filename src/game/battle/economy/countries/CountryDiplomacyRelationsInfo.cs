using MapRoom.Diplomacy;

namespace MapRoom.Economy;

public sealed record CountryDiplomacyRelationsInfo(
    IReadOnlyList<ICountryShortInfo> allyGroup, IReadOnlyList<ICountryShortInfo> warGroup, IReadOnlyList<ICountryShortInfo> truceGroup)
    : ICountryDiplomacyRelationsInfo
{
    public IReadOnlyList<ICountryShortInfo> GetRelationGroupInfo(CountriesRelations relations) => relations switch
    {
        CountriesRelations.Ally => allyGroup,
        CountriesRelations.Enemy => warGroup,
        CountriesRelations.Truce => truceGroup,
        _ => throw new ArgumentException($"Unknowm type of relation ({relations}) in country info view."),
    };
}
