namespace MapRoom.ContentCheck;

/// <summary>Collects the faults found. Each one starts with its location: the file, then the path inside it.</summary>
public sealed class Faults
{
    private readonly List<string> _all;
    private readonly string _place;

    public Faults() : this([], "")
    {
    }

    private Faults(List<string> all, string place) => (_all, _place) = (all, place);

    public IReadOnlyList<string> All => _all;

    /// <summary>The faults of a data file.</summary>
    public Faults In(string address) => new(_all, $"{address}.json: ");

    /// <summary>The faults of one entry; entries can be nested.</summary>
    public Faults At(string entry) => new(_all, $"{_place}{entry}, ");

    public void Add(string fault) =>
        _all.Add(_place.EndsWith(", ", StringComparison.Ordinal) ? $"{_place[..^2]}: {fault}" : _place + fault);

    public void Expect(bool isSo, string fault)
    {
        if (!isSo)
            Add(fault);
    }

    /// <summary>The name has to be one of those that exist; otherwise the nearest one is suggested.</summary>
    public void Known<T>(string kind, T name, ICollection<T> known)
    {
        if (!known.Contains(name))
            Add(Unknown.Name(kind, $"{name}", known.Select(other => $"{other}")).Message);
    }

    public void Known<T>(string kind, IEnumerable<T> names, ICollection<T> known)
    {
        foreach (var name in names)
            Known(kind, name, known);
    }

    /// <summary>Reports duplicate names.</summary>
    public void Once<T>(string kind, IEnumerable<T> names) where T : notnull
    {
        foreach (var (name, count) in names.CountBy(name => name))
            Expect(count == 1, $"the {kind} «{name}» stands here {count} times");
    }

    /// <summary>Reports expected names that are missing.</summary>
    public void Complete<T>(string kind, IEnumerable<T> names, IEnumerable<T> expected)
    {
        foreach (var name in expected.Except(names))
            Add($"the {kind} «{name}» is missing");
    }

    /// <summary>Reports missing, duplicate and unexpected names.</summary>
    public void Exactly<T>(string kind, IEnumerable<T> names, ICollection<T> expected) where T : notnull
    {
        var found = names.ToArray();
        Complete(kind, found, expected);
        Once(kind, found);
        Known(kind, found.Distinct(), expected);
    }
}
