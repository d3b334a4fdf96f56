using System.Text.RegularExpressions;

namespace MapRoom.ContentCheck;

/// <summary>Does each term that the code names have a text?</summary>
public sealed class TextsOfCodeExist : IQuestion
{
    private static readonly Regex Term = new("^[a-z_]+/(ID_)?[A-Z][A-Z0-9_-]*[A-Z0-9]$");

    public IEnumerable<string> FindFaults(Pack pack) =>
        Find.Unknown("text", CodeLiterals.All.Where(it => Term.IsMatch(it.Text)).Select(it => (it.Text, it.Assembly)), pack.Texts.Values.SelectMany(texts => texts.Keys));
}
