using MapRoom.Engine.Texts;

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
            text = text.Replace($"{{[{name}]}}", Group(Of(value)), StringComparison.Ordinal);
        return text;
    }

    /// <summary>Inserts the language's thousands separator. Text that is more than a number is returned unchanged.</summary>
    public static string Group(string text) => Thousands.Group(text, Of(Thousands.SampleTerm));
}
