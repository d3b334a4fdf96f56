using System.Text.RegularExpressions;

namespace MapRoom.ContentCheck;

/// <summary>Does each goal have a second text with its counter, and only placeholders that its kind fills?</summary>
public sealed class GoalsHaveTheirTexts : IContentCheck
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

    public void Run(Pack pack, Faults faults)
    {
        foreach (var goal in pack.Goals.Where(goal => !goal.IsGroup).DistinctBy(goal => (goal.Node.descriptionId, goal.Node.taskType)))
            foreach (var texts in pack.Texts.Values)
            {
                Check(goal.Node.descriptionId, texts, goal, faults);
                Check($"{goal.Node.descriptionId}_WITH_COUNTER", texts, goal, faults);
            }
    }

    private static void Check(string term, IReadOnlyDictionary<string, string> texts, Goal goal, Faults faults)
    {
        var places = Place.Matches(texts.GetValueOrDefault(term, "")).Select(match => match.Groups[1].Value);
        goal.FaultsIn(faults).Expect(texts.ContainsKey(term), $"there is no text «{term}»");
        goal.FaultsIn(faults).At(term).Known("value", places, Values[goal.Node.taskType].Split(' '));
    }
}
