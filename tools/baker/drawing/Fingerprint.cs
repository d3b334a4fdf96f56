using System.Security.Cryptography;

namespace MapRoom.Baker;

/// <summary>Tells whether the game's map was baked from the drawing as it is now. Somebody will forget to bake.</summary>
public static class Fingerprint
{
    private const string Seal = "baked.sha256";

    public static void Keep(string folder) => File.WriteAllText(Path.Combine(folder, Seal), Of(folder) + '\n');

    public static bool Fits(string folder) => File.ReadAllText(Path.Combine(folder, Seal)).Trim() == Of(folder);

    private static string Of(string folder)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (var file in Directory.EnumerateFiles(folder).Order(StringComparer.Ordinal).Where(IsDrawing))
            hash.AppendData(File.ReadAllBytes(file));
        return Convert.ToHexStringLower(hash.GetHashAndReset());
    }

    private static bool IsDrawing(string file) => Path.GetExtension(file) is ".json" or ".png";
}
