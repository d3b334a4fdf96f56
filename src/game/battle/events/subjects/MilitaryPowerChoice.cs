namespace MapRoom.Events;

/// <summary>Chooses places in a list that is sorted by power, the weakest first.</summary>
public static class MilitaryPowerChoice
{
    /// <summary>The count is smaller than the total.</summary>
    public static IReadOnlyList<int> ChooseIndexes(int total, int count, int indicator) => count == 1
        ? [GetIndexForMilitaryIndicator(total, indicator)]
        : ChooseSeveralIndexesByMilitaryPower(total, count, indicator);

    private static int GetIndexForMilitaryIndicator(int total, int indicator) => indicator switch
    {
        0 => (total - 1) / 2,
        > 0 => Math.Min(indicator, total - 1),
        _ => Math.Max(total + indicator, 0),
    };

    /// <summary>Walks from the start in the indicator's direction, then takes the rest from the other side of the start.</summary>
    private static List<int> ChooseSeveralIndexesByMilitaryPower(int total, int count, int indicator)
    {
        var start = GetIndexForMilitaryIndicator(total, indicator is 1 or -1 ? indicator : 0);
        var step = indicator < 0 ? -1 : 1;
        var ahead = indicator == 0 ? count / 2 : Math.Min(count, step > 0 ? total - start : start + 1);
        var indexes = new List<int>(count);
        for (var i = 0; i < count; i++)
        {
            var index = i < ahead ? start + (i * step) : start - ((i - ahead + 1) * step);
            indexes.Add(index >= 0 ? index : Enumerable.Range(0, total).Except(indexes).First());
        }
        return indexes;
    }
}
