using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>A troops marker's metrics in style pixels, from the plate's upper left corner. Font size 13 gives capitals of 10.</summary>
public readonly record struct MarkerStyle(
    Vector2 Size, float EnemyExtra, Vector2 Flag, Vector2 FlagSize, float IconLeft, float IconSize, float CountMiddle, float CountFont,
    float Health)
{
    /// <summary>The level's part of a near plate, at its right end. On flat maps the level hangs on the plate's corner instead.</summary>
    public const float LevelRoom = 21;

    public const float LevelFont = 17;

    private static readonly MarkerStyle Near = new(new(64, 28), EnemyExtra: 14, new(8, 5), new(27, 18), IconLeft: 14, IconSize: 0,
        CountMiddle: 49, CountFont: 24, Health: 8);
    private static readonly MarkerStyle Landscape = new(new(78, 32), EnemyExtra: 10, new(-6, -9), new(24, 16), IconLeft: 14, IconSize: 24,
        CountMiddle: 56, CountFont: 27, Health: 7);
    private static readonly MarkerStyle Political = new(new(52, 24), EnemyExtra: 12, new(7, 5), new(21, 14), IconLeft: 14, IconSize: 0,
        CountMiddle: 39, CountFont: 21, Health: 0);

    /// <summary>On the way between two levels the marker changes its shape with the map.</summary>
    public static MarkerStyle Of(in MapLook look, bool showsLevel)
    {
        var style = Lerp(Lerp(Landscape, Political, look.political), Near, look.relief);
        return showsLevel ? style with { Size = style.Size + new Vector2(LevelRoom * look.relief, 0) } : style;
    }

    private static MarkerStyle Lerp(in MarkerStyle from, in MarkerStyle to, float part) =>
        part >= 1 ? to : part <= 0 ? from : new MarkerStyle(
        Vector2.Lerp(from.Size, to.Size, part), float.Lerp(from.EnemyExtra, to.EnemyExtra, part), Vector2.Lerp(from.Flag, to.Flag, part),
        Vector2.Lerp(from.FlagSize, to.FlagSize, part), float.Lerp(from.IconLeft, to.IconLeft, part),
        float.Lerp(from.IconSize, to.IconSize, part),
        float.Lerp(from.CountMiddle, to.CountMiddle, part), to.CountFont, float.Lerp(from.Health, to.Health, part));
}
