using Microsoft.Xna.Framework;

namespace MapRoom.BattleView;

/// <summary>The round paper ground of province signs.</summary>
public static class Badge
{
    private const int Size = 40;
    private const float Edge = 2.6f;

    private static readonly Color Paper = new(236, 226, 202), Ink = new(42, 36, 27);

    public static PixelPicture Paint()
    {
        var pixels = new Color[Size * Size];
        for (var i = 0; i < pixels.Length; i++)
        {
            var distance = Vector2.Distance(new Vector2(i % Size + 0.5f, i / Size + 0.5f), new Vector2(Size / 2f));
            var cover = Math.Clamp(Size / 2f - distance, 0, 1);
            var paper = Math.Clamp(Size / 2f - Edge - distance, 0, 1);
            pixels[i] = Color.Lerp(Ink, Paper, paper) * cover;
        }
        return new PixelPicture(Size, Size, pixels);
    }
}
