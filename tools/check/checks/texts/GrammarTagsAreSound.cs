using System.Text.RegularExpressions;

namespace MapRoom.ContentCheck;

/// <summary>Can every tag of <see cref="Grammar"/> be resolved, and does a language with cases decline every country?</summary>
public sealed class GrammarTagsAreSound : IContentCheck
{
    private static readonly Regex EndsWithPlace = new(@"[\]}](</[a-z]+>)*,? $");
    private static readonly Regex Leftover = new(@"\||</?(as|list)\b");

    private static readonly Dictionary<string, (int FormsCount, string[] Cases)> Languages = new()
    {
        ["en"] = (2, []),
        ["ru"] = (3, ["gen", "dat", "acc", "ins"]),
    };

    public void Run(Pack pack, Faults faults)
    {
        faults.At("GrammarTagsAreSound").Known("language", pack.Texts.Keys, Languages.Keys);
        foreach (var (language, (formsCount, cases)) in Languages)
        {
            var names = pack.Get<LanguageGrammar>(Grammar.Folder + language).names;
            var forms = names.Values.SelectMany(name => name.forms.Keys).ToHashSet();
            foreach (var (term, text) in pack.Texts[language].Where(text => text.Value.AsSpan().ContainsAny('<', '|')))
                CheckText(text, formsCount, forms, faults.In($"texts/{language}/{term.Split('/')[0]}").At(term));
            foreach (var (_, country) in pack.Texts[language].Where(text => text.Key.StartsWith("countries/", StringComparison.Ordinal)))
                faults.In(Grammar.Folder + language).At(country)
                    .Complete("case", names.GetValueOrDefault(country)?.forms.Keys.ToArray() ?? [], cases);
        }
    }

    private static void CheckText(string text, int formsCount, HashSet<string> forms, Faults faults)
    {
        foreach (Match choice in Grammar.Choice().Matches(text))
        {
            faults.Expect(choice.Value.Split('|').Length == formsCount, $"{choice.Value} needs {formsCount} forms");
            faults.Expect(EndsWithPlace.IsMatch(text[..choice.Index]),
                $"{choice.Value} must directly follow the value that it agrees with");
        }
        faults.Known("form", Grammar.Inflection().Matches(text).Select(span => span.Groups["form"].Value), forms);
        var rest = Grammar.Enumeration().Replace(Grammar.Inflection().Replace(Grammar.Choice().Replace(text, ""), "${names}"), "${items}");
        faults.Expect(!Leftover.IsMatch(rest), "has a grammar tag that is not closed");
    }
}
