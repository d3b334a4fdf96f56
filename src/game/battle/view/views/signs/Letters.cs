using FontStashSharp;

namespace MapRoom.BattleView;

/// <summary>Opens fonts for the map.</summary>
public static class Letters
{
    /// <summary>All letters of one use must fit into one texture.</summary>
    public static FontSystem Load(byte[] font, int textureSize)
    {
        var fonts = new FontSystem(new FontSystemSettings { TextureWidth = textureSize, TextureHeight = textureSize });
        fonts.AddFont(font);
        return fonts;
    }
}
