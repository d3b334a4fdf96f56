using StbTrueTypeSharp;

namespace MapRoom.ContentCheck;

/// <summary>Does each font have every letter that the texts and names use? A missing one shows as an empty box.</summary>
public sealed class FontsHaveEveryLetter : IContentCheck
{
    private static readonly string[] Extensions = [".ttf", ".otf"];

    public void Run(Pack pack, Faults faults)
    {
        var letters = TextsOf(pack).SelectMany(text => text).Where(letter => !char.IsWhiteSpace(letter)).Distinct().Order().ToArray();
        foreach (var extension in Extensions)
            foreach (var font in pack.Files.List("fonts/", extension))
            {
                var missing = FindMissing(pack.Files.Get(font, extension), letters);
                faults.At(font + extension).Expect(missing == "", $"lacks the letters {missing}");
            }
    }

    private static IEnumerable<string> TextsOf(Pack pack)
    {
        var provinces =
            pack.Maps.Keys.SelectMany(map => pack.Get<ProvincesLocalizationConfig>($"configs/map/{map}/localization").provinces);
        return pack.Texts.Values.SelectMany(texts => texts.Values)
            .Concat(provinces.Select(province => province.english + province.russian));
    }

    private static unsafe string FindMissing(string file, char[] letters)
    {
        var font = StbTrueType.CreateFont(File.ReadAllBytes(file), 0) ?? throw new InvalidDataException($"{file} is not a font");
        return string.Concat(letters.Where(letter => StbTrueType.stbtt_FindGlyphIndex(font, letter) == 0));
    }
}
