/*
 * Looks up sign pictures in the atlas for each side and unit type. Plates and units are found
 * once, at construction, so the atlas must be filled before; flags and bars are looked up at each
 * call.
 */
using Microsoft.Xna.Framework;

namespace MapRoom.BattleView;

/// <summary>Finds the pictures of markers without making new words in every frame.</summary>
public sealed class MarkerPictures(SpriteAtlas atlas)
{
    private readonly Rectangle[] _plates = ByName<Side>(atlas, side => "marker_" + side);
    private readonly Rectangle[] _nearPlates = ByName<Side>(atlas, side => "marker3d_" + side);
    private readonly Rectangle[] _units = ByName<TroopsUnitType>(atlas, type => "unit_" + type.ToSnakeCase());

    public Rectangle BarBack { get; } = atlas["bar_back"];

    public Rectangle GetPlate(Side side, bool isNear) => (isNear ? _nearPlates : _plates)[(int)side];

    public Rectangle GetUnit(TroopsUnitType type) => _units[(int)type];

    public Rectangle GetFlag(Sprite flag) => atlas[flag.Picture];

    /// <summary>Green above two thirds, amber above one third, red below.</summary>
    public Rectangle GetBar(float health) => atlas[health > 0.66f ? "bar_good" : health > 0.33f ? "bar_warn" : "bar_bad"];

    /// <summary>
    /// The enum's number is the index, so the array is as long as the highest value plus one:
    /// values 0, 1 and 5 give six places. Values without a picture, and gaps between values, keep
    /// an empty rectangle instead of failing. Values must not be negative.
    /// </summary>
    private static Rectangle[] ByName<T>(SpriteAtlas atlas, Func<string, string> name) where T : struct, Enum
    {
        var pictures = new Rectangle[Enum.GetValues<T>().Max(value => Convert.ToInt32(value, CultureInfo.InvariantCulture)) + 1];
        foreach (var value in Enum.GetValues<T>())
            if (name(value.ToString()).ToLowerInvariant() is var picture && atlas.Has(picture))
                pictures[Convert.ToInt32(value, CultureInfo.InvariantCulture)] = atlas[picture];
        return pictures;
    }
}
