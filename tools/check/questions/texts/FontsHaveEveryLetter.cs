using MapRoom.Framework;
using StbTrueTypeSharp;

namespace MapRoom.ContentCheck;

/// <summary>Does each font have every letter that the texts and names use? A missing one shows as an empty box.</summary>
public sealed class FontsHaveEveryLetter : IQuestion
{
    public IEnumerable<string> FindFaults(Pack pack)
    {
        var names = pack.Maps.Keys.SelectMany(map => pack.Get<ProvincesLocalizationConfig>($"configs/map/{map}/localization").provinces).SelectMany(province => new[] { province.english, province.russian });
        var letters = pack.Texts.Values.SelectMany(texts => texts.Values).Concat(names).SelectMany(text => text).Where(letter => !char.IsWhiteSpace(letter)).Distinct().Order().ToArray();
        return from extension in new[] { ".ttf", ".otf" }
               from font in pack.Files.List("fonts/", extension)
               let missing = FindMissing(pack.Files.Get(font, extension), letters)
               where missing.Length > 0
               select $"{font}{extension} lacks the letters {missing}";
    }

    private static unsafe string FindMissing(string file, char[] letters)
    {
        var font = StbTrueType.CreateFont(File.ReadAllBytes(file), 0) ?? throw new InvalidDataException($"{file} is no font");
        return string.Concat(letters.Where(letter => StbTrueType.stbtt_FindGlyphIndex(font, letter) == 0));
    }
}
