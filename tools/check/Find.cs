namespace MapRoom.ContentCheck;

/// <summary>The comparisons that most questions come down to. A place names the file and what in it is meant.</summary>
internal static class Find
{
    /// <summary>Names that nothing answers to, with the name that was probably meant.</summary>
    public static IEnumerable<string> Unknown<T>(string kind, IEnumerable<(T Name, string Place)> used, IEnumerable<T> known)
    {
        var all = known.ToHashSet();
        return from use in used where !all.Contains(use.Name) select Nameless(kind, use.Name, all, use.Place);
    }

    /// <summary>What should stand somewhere exactly once, and stands there twice.</summary>
    public static IEnumerable<string> Repeated<T>(string kind, IEnumerable<T> names, string place) where T : notnull =>
        from name in names.CountBy(name => name) where name.Value > 1 select $"{place}: {kind} «{name.Key}» stands here {name.Value} times";

    /// <summary>What should stand somewhere and does not.</summary>
    public static IEnumerable<string> Missing<T>(string kind, IEnumerable<T> expected, IEnumerable<T> names, string place) =>
        from name in expected.Except(names) select $"{place}: {kind} «{name}» is missing";

    /// <summary>Each expected name once and no other one.</summary>
    public static IEnumerable<string> Differences<T>(string kind, IReadOnlyCollection<T> expected, IReadOnlyCollection<T> names, string place) where T : notnull =>
        [.. Missing(kind, expected, names, place), .. Repeated(kind, names, place), .. Unknown(kind, names.Distinct().Select(name => (name, place)), expected)];

    private static string Nameless<T>(string kind, T name, IEnumerable<T> known, string place) =>
        MapRoom.Engine.Assets.Unknown.Name(kind, $"{name}", known.Select(other => $"{other}"), place).Message;
}
