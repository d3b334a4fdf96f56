namespace MapRoom.ContentCheck;

/// <summary>Does each country's outline have few enough points? Placing its name is cubic in their number.</summary>
public sealed class CountryOutlinesAreShort : IContentCheck
{
    private const int MaxPoints = 300;

    public void Run(Pack pack, Faults faults)
    {
        foreach (var scenario in pack.Scenarios)
            foreach (var country in scenario.Players)
            {
                var land = scenario.Map.Land.Where(province => scenario.Get(province)?.initialCountryId == country).ToHashSet();
                var points = land.SelectMany(scenario.Map.Data.segments.GetFor)
                    .Count(segment => !land.Contains(segment.neighbourProvinceId));
                faults.In(scenario.Address).At($"country {country}").Expect(points <= MaxPoints,
                    $"its outline has {points} points, at most {MaxPoints} are quick");
            }
    }
}
