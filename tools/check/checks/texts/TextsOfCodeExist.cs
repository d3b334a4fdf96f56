using System.Text.RegularExpressions;

namespace MapRoom.ContentCheck;

/// <summary>Does each term that the code names have a text?</summary>
public sealed class TextsOfCodeExist : IContentCheck
{
    private static readonly Regex Term = new("^[a-z_]+/(ID_)?[A-Z][A-Z0-9_-]*[A-Z0-9]$");

    public void Run(Pack pack, Faults faults) =>
        faults.At("the code").Known("text", CodeLiterals.All.Where(text => Term.IsMatch(text)), pack.Terms);
}
