namespace MapRoom.Hud;

public static class StatisticsColumns
{
    /// <summary>A stable sort. On ties the user comes first, or last when the order is reversed.</summary>
    public static ICountryStatisticsInfo[] SortedBy(
        this IEnumerable<ICountryStatisticsInfo> countries, SortFilter column, bool isDescending)
    {
        return [.. isDescending ? countries.OrderByDescending(Key) : countries.OrderBy(Key)];

        (int, bool) Key(ICountryStatisticsInfo country) => (country.ValueOf(column), country.isUser);
    }

    /// <summary>Rounded as the table shows it, so that equal figures sort as equal. Readiness counts in hundredths.</summary>
    public static int ValueOf(this ICountryStatisticsInfo country, SortFilter column) => column switch
    {
        SortFilter.Rating => Round(country.rating),
        SortFilter.Readiness => Round(country.countryReadiness * 100),
        SortFilter.Income => country.countryIncome,
        SortFilter.Science => Round(country.scienceValue),
        SortFilter.Power => Round(country.militaryPowerValue),
        SortFilter.Relations => -(int)country.withUserCountryRelations, // the user, then allies, then enemies
        SortFilter.Ally => country.allyIndex,
        _ => (int)country.rank,
    };

    private static int Round(float value) => (int)(value + 0.5f);
}
