namespace MapRoom.Engine.Assets;

/// <summary>Builds the "unknown name, did you mean" error for templates, styles and data files.</summary>
public static class Unknown
{
    public static InvalidDataException Name(string kind, string name, IEnumerable<string> known, string? where = null)
    {
        var nearest = known.MinBy(other => Distance(name, other));
        var place = where == null ? "" : $"{where}: ";
        var suggestion = nearest == null ? "" : $"; did you mean «{nearest}»?";
        return new InvalidDataException($"{place}there is no {kind} «{name}»{suggestion}");
    }

    private static int Distance(string a, string b)
    {
        var row = Enumerable.Range(0, b.Length + 1).ToArray();
        for (var i = 1; i <= a.Length; i++)
        {
            var diagonal = row[0]++;
            for (var j = 1; j <= b.Length; j++)
                (diagonal, row[j]) = (row[j], Math.Min(Math.Min(row[j], row[j - 1]) + 1, diagonal + (a[i - 1] == b[j - 1] ? 0 : 1)));
        }
        return row[^1];
    }
}
