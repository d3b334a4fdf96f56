using System.Text.RegularExpressions;
using FontStashSharp;

namespace MapRoom.Engine.Gui;

/// <summary>
/// Keeps a number on one line with its icon and noun, and an icon with its word. FontStashSharp may wrap at each of them, so the line
/// first moves on by the width of the whole, which wraps if there is too little room, and then back.
/// </summary>
internal static partial class BoundWords
{
    private const string Letter = @"[^\s<>]", Tags = @"(</?(color|s)\b[^<>]*>)*", Icon = "<sprite[^<>]*>";
    private const string Number = $@"(?<!{Letter}){Letter}*\d{Tags}";
    private const string IconAndWord = $"({Number} ?)?{Icon}{Tags} ?{Tags}{Letter}+";
    private const string WordAndIcon = $@"{Letter}+{Tags} ?{Tags}{Icon}{Tags}{Letter}*(?! ?{Tags}\w)";
    private const string NumberAndNoun = $@"{Number} {Tags}\p{{L}}{Letter}*";

    /// <summary>A space after the last word belongs to it: without room for both, the word would wrap.</summary>
    [GeneratedRegex($"({IconAndWord}|{WordAndIcon}|{NumberAndNoun}) ?", RegexOptions.ExplicitCapture)]
    private static partial Regex Groups();

    [GeneratedRegex("""<sprite[^<>]* name="(?<icon>[^"]+)">|<[^<>]*>|(?<words>[^<]+)""")]
    private static partial Regex Parts();

    /// <summary>The first word of a text needs no room: it cannot move.</summary>
    public static string ClaimRoom(string text, SpriteFontBase font, SpriteFontBase coloredFont) =>
        text.AsSpan().IndexOfAny(' ', '<') < 0
            ? text
            : Groups().Replace(text, group => group.Index == 0
                ? group.Value
                : $"<room={Measure(group.Value, CountColors(text.AsSpan(0, group.Index)), font, coloredFont)}>{group.Value}");

    private static int CountColors(ReadOnlySpan<char> text) => text.Count("<color") - text.Count("</color");

    /// <summary>Exactly as wide as it will be drawn, or a label of its natural width would wrap.</summary>
    private static int Measure(string group, int colors, SpriteFontBase font, SpriteFontBase coloredFont)
    {
        var width = 0;
        foreach (Match part in Parts().Matches(group))
            if (part.Groups["icon"].Success)
                width += new InlineIcon(Skin.Current, part.Groups["icon"].Value).Size.X;
            else if (part.Groups["words"].Success)
                width += (int)(colors > 0 ? coloredFont : font).MeasureString(part.Value).X;
            else
                colors += CountColors(part.Value);
        return width;
    }
}
