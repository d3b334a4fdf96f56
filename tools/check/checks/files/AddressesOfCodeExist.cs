using System.Text.RegularExpressions;

namespace MapRoom.ContentCheck;

/// <summary>Does a file lie at each address that the code names?</summary>
public sealed class AddressesOfCodeExist : IContentCheck
{
    private static readonly Regex Address = new("^(configs|prefabs?|graphics|audio)(/[a-z0-9_]*[a-z0-9])+$");
    private static readonly string[] Extensions = [".json", ".xml", ".bin", ".jpg", ".png"];

    public void Run(Pack pack, Faults faults)
    {
        var files = Extensions.SelectMany(extension => pack.Files.List("", extension)).ToHashSet();
        faults.At("the code").Known("file", CodeLiterals.All.Where(text => Address.IsMatch(text)), files);
    }
}
