using System.Text.RegularExpressions;
using MapRoom.Engine.Assets;

namespace MapRoom.Engine.Texts;

/// <summary>
/// Makes the words of a text agree with the values that were put into it. Labels apply it last, so code fills in bare values.
/// <code><![CDATA[
/// {0} <turn|turns>, {0} <ход|хода|ходов>   the plural form for the number just before it
/// {0} <напал|напала|напали>                the form for the gender of the name just before it
/// <as=gen>{0}</as>                         each name in that form, from content/grammar; unlisted names stay as they are
/// <list=and>{0}</list>                     the word in place of the last comma
/// ]]></code>
/// Then the spelling rules of content/grammar see to what the words do to each other.
/// Nothing here depends on the current language, because saved news keep the language in which they were written.
/// </summary>
public sealed partial class Grammar
{
    public const string Folder = "grammar/";
    private const string Comma = ", ";

    private readonly Dictionary<string, NameForms> _names;
    private readonly (Regex Find, string? Put)[] _rules;

    public Grammar(ContentFolder content)
    {
        var languages = content.List(Folder, ".json").Select(address => Json.Read<LanguageGrammar>(content, address)).ToList();
        _names = languages.SelectMany(language => language.names).ToDictionary();
        _rules = [.. languages.SelectMany(language => language.rules).Select(rule => (new Regex(rule.find), rule.put))];
    }

    [GeneratedRegex(@"<(?<forms>[^<>|]*\|[^<>]*)>")]
    public static partial Regex Choice();

    [GeneratedRegex("<as=(?<form>[A-Za-z]+)>(?<names>.*?)</as>")]
    public static partial Regex Inflection();

    [GeneratedRegex("<list=(?<word>[^<>]+)>(?<items>.*?)</list>")]
    public static partial Regex Enumeration();

    public string Apply(string text) => Spell(text.Contains('<', StringComparison.Ordinal) ? Resolve(text) : text);

    [GeneratedRegex("<[^>]*>")]
    private static partial Regex Tag();

    [GeneratedRegex(@"<[^>]*>|[^<,\s][^<,]*")]
    private static partial Regex TagOrName();

    [GeneratedRegex("[0-9][0-9,.]*$")]
    private static partial Regex LastNumber();

    /// <summary>Two forms follow the English rule, three the Russian one.</summary>
    private static int PluralOf(string number, int formsCount)
    {
        if (formsCount == 2)
            return number == "1" ? 0 : 1;
        return number switch
        {
            [.., '1', >= '0' and <= '9'] => 2,
            [.., '1'] => 0,
            [.., '2' or '3' or '4'] => 1,
            _ => 2,
        };
    }

    private static string Enumerate(Match list)
    {
        var items = list.Groups["items"].Value;
        var last = items.LastIndexOf(Comma, StringComparison.Ordinal);
        return last < 0 ? items : $"{items[..last]} {list.Groups["word"].Value} {items[(last + Comma.Length)..]}";
    }

    private string Resolve(string text)
    {
        var agreed = Choice().Replace(text, choice => Choose(choice.Groups["forms"].Value.Split('|'), before: text[..choice.Index]));
        return Enumeration().Replace(Inflection().Replace(agreed, Inflect), Enumerate);
    }

    private string Spell(string text) => _rules.Aggregate(text, (spelt, rule) => rule.Put == null
        ? rule.Find.Replace(spelt, found => found.Value.ToLowerInvariant())
        : rule.Find.Replace(spelt, rule.Put));

    private string Choose(string[] forms, string before)
    {
        var words = Tag().Replace(before, "").TrimEnd(' ', ',');
        var index = LastNumber().Match(words) is { Success: true } number
            ? PluralOf(number.Value, forms.Length)
            : (int)GenderOfLastName(words);
        return forms[Math.Min(index, forms.Length - 1)];
    }

    private Gender GenderOfLastName(string words) =>
        _names.FirstOrDefault(name => words.EndsWith(name.Key, StringComparison.Ordinal)).Value?.gender ?? Gender.Masculine;

    private string Inflect(Match span) => TagOrName().Replace(span.Groups["names"].Value,
        name => _names.GetValueOrDefault(name.Value)?.forms.GetValueOrDefault(span.Groups["form"].Value) ?? name.Value);
}
