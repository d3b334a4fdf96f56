using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>A country's name on the ground. Sizes are in world units, the angle in degrees against the sun.</summary>
public sealed record CountryLabel(string text, Vector2 center, float angle, float letterHeight, float spacing)
{
    private const float SmallestLetter = 0.46f, LargestLetter = 1.86f;
    private const float LetterWidth = 0.4f, MinSpacing = 0.08f, LargestSpacing = 0.5f;
    private const float UsedWidth = 0.9f, UsedHeight = 0.8f;

    /// <summary>1 for letters as large as they may become.</summary>
    public float fontSizeFraction => letterHeight / LargestLetter;

    /// <summary>Fills a rectangle of the flat map with a word: letters as large as fit, spread over its length.</summary>
    public static CountryLabel Fit(string text, LabelRectangle rectangle, float terrainScale)
    {
        var length = MathF.Max(rectangle.size.X, rectangle.size.Y) * terrainScale;
        var height = MathF.Min(rectangle.size.X, rectangle.size.Y) * terrainScale;
        var widest = length * UsedWidth / text.Length;
        var letter = Math.Clamp(MathF.Min(height * UsedHeight, widest / (LetterWidth + MinSpacing)), SmallestLetter, LargestLetter);
        var spacing = Math.Clamp(widest / letter - LetterWidth, MinSpacing, LargestSpacing);
        return new CountryLabel(text, rectangle.center * terrainScale, FindAngle(rectangle), letter, spacing);
    }

    /// <summary>The search has turned the land by the angle, so the word is turned back; steep names read upwards.</summary>
    private static float FindAngle(LabelRectangle rectangle)
    {
        var angle = -rectangle.angle + (rectangle.size.X >= rectangle.size.Y ? 0 : 90);
        return angle > 90 ? angle - 180 : angle;
    }
}
