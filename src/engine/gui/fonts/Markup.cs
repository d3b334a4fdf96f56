using System.Text.RegularExpressions;
using FontStashSharp.RichText;
using MapRoom.Engine.Texts;
using Microsoft.Xna.Framework;

namespace MapRoom.Engine.Gui;

/// <summary>Turns the tags of the game's texts into the label's commands and escapes what would be read as one.</summary>
internal static partial class Markup
{
    /// <summary>Drawn as a full stop, but no line ends with it.</summary>
    public const char BoundStop = '\u2024';

    private const string Emphasis = "white", PureGreen = "#00ff00";
    private const float PaperLight = 0.36f;

    [GeneratedRegex("""<color="?(?<color>#[0-9a-fA-F]{6}|[a-z]+)"?>|<(?<end>/color)>|<(?<br>br)>|(?<br>\n)"""
        + """|<(?<s>s)>|<(?<ends>/s)>|<sprite="[^"]*" name="(?<icon>[^"]+)">|<room=(?<room>[0-9]+)>|(?<slash>/)""")]
    private static partial Regex Tags();

    [GeneratedRegex("(?<tag><[^>]*>)|[^<]+")]
    private static partial Regex TagsAndWords();

    [GeneratedRegex(@"\.(?=(</(color|s)>)*[ \d”»)])")]
    private static partial Regex InnerStops();

    [GeneratedRegex(@"(?<tags>(</(color|s)>)+)(?<marks>[.,;:!?”»)]+)")]
    private static partial Regex LooseMarks();

    /// <summary>
    /// FontStashSharp may wrap after any full stop, which would split a number or begin the next line with a space or a closing quote.
    /// It may also wrap at any tag, so a punctuation mark goes inside with the word before it.
    /// </summary>
    public static string BindMarks(string text) => InnerStops().Replace(LooseMarks().Replace(text, "${marks}${tags}"), $"{BoundStop}");

    /// <summary>Texts write pure green for what is done; it is shown in the ground's own green.</summary>
    public static string UseGreen(string text, Color green) =>
        text.Replace(PureGreen, $"#{green.R:x2}{green.G:x2}{green.B:x2}", StringComparison.Ordinal);

    /// <summary>Tags keep their case, or they would not be recognised.</summary>
    public static string ToCapitals(string text) => text.Contains('<')
        ? TagsAndWords().Replace(text, static match => match.Groups["tag"].Success ? match.Value : match.Value.ToCapitals())
        : text.ToCapitals();

    /// <summary>Coloured words are also bold where the style has a bold font, so that colour is never the only cue.</summary>
    public static string ToCommands(string text, string? boldFont = null, bool isOnPaper = false)
    {
        if (text.AsSpan().IndexOfAny('<', '/', '\n') < 0)
            return text;
        var colors = new Stack<string>();
        return Tags().Replace(text, match => Command(match.Groups, colors, boldFont, isOnPaper));
    }

    public static string Escape(string text) => text.Replace("/", "//", StringComparison.Ordinal);

    private static string Command(GroupCollection tag, Stack<string> colors, string? boldFont, bool isOnPaper)
    {
        if (tag["slash"].Success)
            return "//";
        if (tag["br"].Success)
            return "/n";
        if (tag["s"].Success)
            return "/ts";
        if (tag["ends"].Success)
            return "/td";
        if (tag["room"].Success)
            return $"/s[{tag["room"].Value}]/s[-{tag["room"].Value}]";
        if (tag["icon"].Success)
            return $"/i[{tag["icon"].Value}]";
        if (tag["end"].Success)
            colors.TryPop(out _);
        else
            colors.Push(tag["color"].Value);
        return ColorAndFont(colors, boldFont, isOnPaper);
    }

    /// <summary>White only stresses a word: on paper it could not be read, so it keeps the ground's colour.</summary>
    private static string ColorAndFont(Stack<string> colors, string? boldFont, bool isOnPaper)
    {
        var isColored = colors.TryPeek(out var color);
        var font = boldFont == null ? "" : isColored ? $"/f[{boldFont}]" : "/fd";
        return (isColored && color != Emphasis ? $"/c[{(isOnPaper ? Darken(color!) : color)}]" : "/cd") + font;
    }

    /// <summary>Texts are written for the green plates; on paper their bright colours could not be read.</summary>
    private static string Darken(string color)
    {
        if (ColorStorage.FromName(color) is not { } bright)
            return color;
        var light = (0.3f * bright.R + 0.59f * bright.G + 0.11f * bright.B) / byte.MaxValue;
        var dark = bright * Math.Min(1, PaperLight / light);
        return $"#{dark.R:x2}{dark.G:x2}{dark.B:x2}";
    }
}
