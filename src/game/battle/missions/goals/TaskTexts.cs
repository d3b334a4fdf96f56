namespace MapRoom.Missions;

/// <summary>Fills the bracketed placeholders of a goal's text, and reads the joined text of several goals.</summary>
public static class TaskTexts
{
    public static string[] SplitAlternatives(this string goals) =>
        goals.Split(OrTasksGroup.TASKS_SEPARATOR, StringSplitOptions.RemoveEmptyEntries);

    /// <summary>Whether the text lists several goals, none of which is enough.</summary>
    public static bool AsksForAll(this string goals) =>
        goals.Contains(AndTasksGroup.TASKS_SEPARATOR, StringComparison.Ordinal) && goals.SplitAlternatives().Length == 1;

    public static string FillColored(this string text, string place, string value) =>
        text.Replace(place, TaskInfo.AddColorToParameter(value), StringComparison.Ordinal);

    public static string FillColored(this string text, string place, int value) =>
        text.FillColored(place, value.ToText());

    public static string FillColored(this string text, string place, int? value) =>
        value is { } number ? text.FillColored(place, number) : text;

    /// <summary>Inserts the names comma-separated, each in the highlight colour.</summary>
    public static string FillNames(this string text, string place, IEnumerable<string> names) =>
        text.Replace(place, string.Join(", ", names.Select(TaskInfo.AddColorToParameter)), StringComparison.Ordinal);

    public static string GetNames(this IProvincesLocalizator localizator, IEnumerable<int> provincesIds) =>
        string.Join(", ", provincesIds.Select(localizator.GetProvinceName));
}
