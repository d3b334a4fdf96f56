using System.Text.RegularExpressions;
using MapRoom.Missions;

namespace MapRoom.ContentCheck;

/// <summary>Does each goal have a second text with its counter, and only places for values that its kind fills?</summary>
public sealed class GoalsHaveTheirTexts : IQuestion
{
    private static readonly Regex Place = new(@"\[([a-z_]+)\]");
    private static readonly Dictionary<TaskType, string> Values = new()
    {
        [TaskType.DestroyCountries] = "countries countries_amount amount countries_counter amount_counter",
        [TaskType.CaptureProvinces] = "provinces provinces_amount amount provinces_counter amount_counter",
        [TaskType.OccupyProvinces] = "provinces turns counter",
        [TaskType.HoldOut] = "country turns counter",
        [TaskType.DestroyDivisions] = "country type amount counter",
        [TaskType.Research] = "tree research amount counter",
        [TaskType.IncreaseIncome] = "income counter",
        [TaskType.DecreaseCountryProvinces] = "country amount counter",
        [TaskType.CountriesLostProvinces] = "country provinces counter provinces_left",
        [TaskType.IncreaseMilitaryPower] = "amount counter",
        [TaskType.AccumulateResources] = "amount counter",
        [TaskType.HireReinforcements] = "type amount counter",
        [TaskType.DiplomacyAction] = "country",
    };

    public IEnumerable<string> FindFaults(Pack pack) =>
        from goal in pack.Goals.Where(goal => !goal.IsGroup).DistinctBy(goal => (goal.Node.descriptionId, goal.Node.taskType))
        from texts in pack.Texts.Values
        from term in new[] { goal.Node.descriptionId, $"{goal.Node.descriptionId}_WITH_COUNTER" }
        from fault in texts.TryGetValue(term, out var text)
            ? Find.Unknown($"value of {goal.Node.taskType}", Place.Matches(text).Select(match => (match.Groups[1].Value, $"{goal.Place}, {term}")), Values[goal.Node.taskType].Split(' '))
            : Find.Unknown("text", [(term, goal.Place)], texts.Keys)
        select fault;
}
