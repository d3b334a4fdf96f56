namespace MapRoom.BattleView;

/// <summary>The sprites of all map signs by name, and the map's fonts.</summary>
public sealed record MapSigns(IReadOnlyDictionary<string, PixelPicture> pictures, byte[] narrowFont, byte[] townFont, byte[] countryFont)
{
    /// <summary>Stands before a flag's name for its copy without colours.</summary>
    public const string Grey = "grey_";
}
