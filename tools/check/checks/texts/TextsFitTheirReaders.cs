using System.Text.RegularExpressions;

namespace MapRoom.ContentCheck;

/// <summary>Does each term that the code, a data file or a template names have a text, and does each text have such a reader?</summary>
public sealed class TextsFitTheirReaders : IContentCheck
{
    private static readonly Regex Term = new(@"""@?([a-z_]+/[A-Z]{2}[\w-]*(?<!_))""");

    /// <summary>Of the terms that the code puts together. A category alone, such as "science/ID_", needs an end too.</summary>
    private static readonly Regex Beginning = new($"^({FindLiterals("^[a-z_]+/ID_[A-Z_]+_$")})"),
        Category = new($"^({FindLiterals("^[a-z_]+/ID_$")})"), End = new($"({FindLiterals("^_[A-Z_]+$")})$");

    public void Run(Pack pack, Faults faults)
    {
        var named = new HashSet<string>();
        foreach (var (reader, content) in FindReaders(pack))
        {
            var terms = Term.Matches(content).Select(match => match.Groups[1].Value).ToHashSet();
            faults.At(reader).Known("text", terms, pack.Terms);
            named.UnionWith(terms);
        }
        foreach (var term in pack.Terms.Where(term => !named.Contains(term) && !IsBuilt(term, named)))
            faults.At(term).Add("nothing reads this text");
    }

    private static string FindLiterals(string pattern) => string.Join('|', CodeLiterals.All.Where(text => Regex.IsMatch(text, pattern)));

    private static IEnumerable<(string Reader, string Content)> FindReaders(Pack pack)
    {
        yield return ("the code", string.Concat(CodeLiterals.All.Select(text => $"\"{text}\"")));
        foreach (var extension in new[] { ".json", ".xml" })
            foreach (var address in pack.Files.List("", extension).Where(it => !it.StartsWith("texts/", StringComparison.Ordinal)))
                yield return (address + extension, File.ReadAllText(pack.Files.Get(address, extension)));
    }

    private static bool IsBuilt(string term, HashSet<string> named) =>
        Beginning.IsMatch(term) || (End.IsMatch(term) && (Category.IsMatch(term) || named.Contains(End.Replace(term, ""))));
}
