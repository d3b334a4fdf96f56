using System.Text.RegularExpressions;

namespace MapRoom.ContentCheck;

/// <summary>Does a file lie at each address that the code names?</summary>
public sealed class AddressesOfCodeExist : IQuestion
{
    private static readonly Regex Address = new("^(configs|prefabs?|graphics|audio)(/[a-z0-9_]*[a-z0-9])+$");
    private const string TutorialScript = "prefabs/start_battle_tutorial"; // the game goes on without one
    private static readonly string[] Extensions = [".json", ".xml", ".bin", ".jpg", ".png"];

    public IEnumerable<string> FindFaults(Pack pack) =>
        Find.Unknown("file", CodeLiterals.All.Where(it => Address.IsMatch(it.Text) && it.Text != TutorialScript).Select(it => (it.Text, it.Assembly)), Extensions.SelectMany(extension => pack.Files.List("", extension)));
}
