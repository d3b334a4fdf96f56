namespace MapRoom.BattleView;

/// <summary>The pictures of all map signs by name, and the letters for the map.</summary>
public sealed record MapSigns(IReadOnlyDictionary<string, PixelPicture> pictures, byte[] narrowFont, byte[] townFont, byte[] countryFont);
