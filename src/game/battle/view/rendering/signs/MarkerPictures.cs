using Microsoft.Xna.Framework;

namespace MapRoom.BattleView;

/// <summary>Caches the markers' atlas regions, so that no string is allocated per frame.</summary>
public sealed class MarkerPictures(PictureAtlas atlas)
{
    private readonly Rectangle[] _plates = Find<Side>(atlas, side => $"marker_{side}".ToLowerInvariant());
    private readonly Rectangle[] _nearPlates = Find<Side>(atlas, side => $"marker3d_{side}".ToLowerInvariant());
    private readonly Rectangle[] _units = Find<TroopsUnitType>(atlas, UnitTypeIcon.GetName);
    private readonly Dictionary<string, Rectangle> _greyFlags =
        atlas.Names.Where(name => name.StartsWith(MapSigns.Grey, StringComparison.Ordinal))
        .ToDictionary(name => name[MapSigns.Grey.Length..], name => atlas[name]);

    public Rectangle BarBack { get; } = atlas["bar_back"];

    public Rectangle GetPlate(Side side, bool isNear) => (isNear ? _nearPlates : _plates)[(int)side];

    public Rectangle GetUnit(TroopsUnitType type) => _units[(int)type];

    public Rectangle GetFlag(Sprite flag, bool isGrey) => isGrey ? _greyFlags[flag.Picture] : atlas[flag.Picture];

    /// <summary>Green above two thirds, amber above one third, red below.</summary>
    public Rectangle GetBar(float health) => atlas[health > 0.66f ? "bar_good" : health > 0.33f ? "bar_warn" : "bar_bad"];

    /// <summary>The values of these enums run from 0 without gaps.</summary>
    private static Rectangle[] Find<T>(PictureAtlas atlas, Func<T, string> getName) where T : struct, Enum =>
        Array.ConvertAll(Enum.GetValues<T>(), value => atlas[getName(value)]);
}
