using System.Security.Cryptography;

namespace MapRoom.Baker;

/// <summary>Tells whether the game's map was baked from the drawing as it is now. Somebody will forget to bake.</summary>
public static class Fingerprint
{
    private const string File = "baked.sha256";

    public static void Keep(string folder) => System.IO.File.WriteAllText(Path.Combine(folder, File), Of(folder) + '\n');

    public static bool Fits(string folder) => System.IO.File.ReadAllText(Path.Combine(folder, File)).Trim() == Of(folder);

    private static string Of(string folder)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (var file in Directory.EnumerateFiles(folder).Order(StringComparer.Ordinal).Where(file => Path.GetFileName(file) != File))
            hash.AppendData(System.IO.File.ReadAllBytes(file));
        return Convert.ToHexStringLower(hash.GetHashAndReset());
    }
}
