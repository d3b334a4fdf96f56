namespace MapRoom.Engine.Gui;

/// <summary>Terms in the player's language.</summary>
public static class Wording
{
    /// <summary>A term without a translation shows itself.</summary>
    public static string Of(string term) => Skin.Current.Texts.Find(term) ?? term;

    /// <summary>Fills {[NAME]}; a value that is a term itself is translated.</summary>
    public static string Fill(string term, IReadOnlyDictionary<string, string> parameters)
    {
        var text = Of(term);
        foreach (var (name, value) in parameters)
            text = text.Replace($"{{[{name}]}}", Of(value), StringComparison.Ordinal);
        return text;
    }
}
