using System.Text.RegularExpressions;

namespace MapRoom.ContentCheck;

/// <summary>
/// Does each goal have a second text with its counter, and only placeholders that its kind fills? Do texts for one province and for
/// several stand where they fit?
/// </summary>
public sealed class GoalsHaveTheirTexts : IContentCheck
{
    private const string ForOne = "_ONE";

    private static readonly Regex Place = new(@"\[([a-z_]+)\]");

    public void Run(Pack pack, Faults faults)
    {
        foreach (var goal in pack.Goals.Where(goal => !goal.IsGroup).DistinctBy(goal => (goal.Node.descriptionId, goal.Node.taskType)))
            foreach (var texts in pack.Texts.Values)
            {
                Check(goal.Node.descriptionId, texts, goal, faults);
                Check($"{goal.Node.descriptionId}_WITH_COUNTER", texts, goal, faults);
            }
        foreach (var goal in pack.Goals.Where(goal => goal.Node.taskType == TaskType.CaptureProvinces))
            CheckNumber(goal, pack, faults);
    }

    private static void CheckNumber(Goal goal, Pack pack, Faults faults)
    {
        var term = goal.Node.descriptionId;
        var isForOne = term.EndsWith(ForOne, StringComparison.Ordinal);
        if (!isForOne && !pack.Terms.Contains(term + ForOne))
            return;
        var hasOne = ((CaptureProvincesTaskParameters)goal.Parameters).provincesIds is [_];
        goal.FaultsIn(faults).Expect(isForOne == hasOne, $"«{term}» is not for this number of provinces");
    }

    private static void Check(string term, IReadOnlyDictionary<string, string> texts, Goal goal, Faults faults)
    {
        var places = Place.Matches(texts.GetValueOrDefault(term, "")).Select(match => match.Groups[1].Value);
        goal.FaultsIn(faults).Expect(texts.ContainsKey(term), $"there is no text «{term}»");
        goal.FaultsIn(faults).At(term).Known("value", places, goal.Places);
    }
}
