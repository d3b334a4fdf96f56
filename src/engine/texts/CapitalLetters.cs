namespace MapRoom.Engine.Texts;

public static class CapitalLetters
{
    /// <summary>For words that are shown. The invariant culture leaves the dotless i of Turkish names small.</summary>
    public static string ToCapitals(this string text) => text.ToUpperInvariant().Replace('ı', 'I');
}
