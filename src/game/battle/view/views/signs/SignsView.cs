using System.Numerics;
using FontStashSharp;
using Microsoft.Xna.Framework.Graphics;
using Color = Microsoft.Xna.Framework.Color;
using SpriteAtlas = MapRoom.Engine.Graphics.SpriteAtlas;

namespace MapRoom.BattleView;

/// <summary>The signs of provinces in a row below their names, and their incomes.</summary>
public sealed class SignsView(
    GraphicsDevice device, SpriteAtlas atlas, FontSystem fonts, ProvinceIconsRenderer icons, IProvincesPropertiesConfig provinces) : IDisposable
{
    /// <summary>Pixels of the style.</summary>
    private const float BadgeSize = 22, IconSize = 14, Gap = 3, IncomeFont = 17, CoinSize = 13;

    /// <summary>Far away the badges would stand too close.</summary>
    private const float PoliticalSize = 0.75f;

    private static readonly ProvincePropertyType[] Order =
    [
        ProvincePropertyType.Capital, ProvincePropertyType.Key, ProvincePropertyType.Armed, ProvincePropertyType.Strategical,
        ProvincePropertyType.Airfield, ProvincePropertyType.Port, ProvincePropertyType.Dock,
    ];

    private static readonly string[] Incomes = [.. Enumerable.Range(0, 200).Select(income => income.ToString(CultureInfo.InvariantCulture))];
    private static readonly Color Ink = new(42, 36, 27), SoftInk = new(91, 79, 60);

    private readonly SpriteBatch _batch = new(device);

    public void Draw(MapFrame frame)
    {
        if (icons.mode == ProvinceIconsMode.Hidden)
            return;
        _batch.Begin(SpriteSortMode.Deferred, BlendState.AlphaBlend, SamplerState.LinearClamp);
        for (var i = 0; i < provinces.provincesTotal; i++)
            if (provinces.GetProvinceDataAt(i) is var province && frame.Visible.Contains(province.center))
                DrawRow(province, frame);
        _batch.End();
    }

    public void Dispose() => _batch.Dispose();

    private void DrawRow(ProvinceData province, MapFrame frame)
    {
        var scale = frame.StyleScale * float.Lerp(1, PoliticalSize, frame.Look.Political);
        var income = icons.showsIncomes ? Math.Min(icons.GetIncome(province.provinceId), Incomes.Length - 1) : 0;
        var count = 0;
        foreach (var type in Order)
            count += icons.HasIcon(province.provinceId, type) ? 1 : 0;
        if (count == 0 && income == 0)
            return;
        var width = count * (BadgeSize + Gap) + (income > 0 ? IncomeWidth(income) : 0);
        var corner = MiddleOf(province, frame) - new Vector2(width, BadgeSize) * scale / 2;
        foreach (var type in Order)
            if (icons.HasIcon(province.provinceId, type))
            {
                DrawBadge(NameOf(type), corner, scale);
                corner.X += (BadgeSize + Gap) * scale;
            }
        if (income > 0)
            DrawIncome(income, corner, scale);
    }

    /// <summary>The middle of the row that the map keeps free for signs.</summary>
    private static Vector2 MiddleOf(ProvinceData province, MapFrame frame)
    {
        var layout = province.provinceObjectsLayout;
        var middle = (layout.capitalIconsLocation.object3dModePosition + layout.airfieldIconsLocation.object3dModePosition) / 2;
        return frame.ToScreen(middle with { Y = middle.Y * frame.Look.Relief });
    }

    private static float IncomeWidth(int income) => CoinSize + (income > 9 ? 20 : 12);

    private void DrawBadge(string icon, Vector2 corner, float scale)
    {
        DrawPicture("badge", corner, BadgeSize * scale, Color.White);
        DrawPicture(icon, corner + new Vector2((BadgeSize - IconSize) / 2 * scale), IconSize * scale, Ink);
    }

    private void DrawIncome(int income, Vector2 corner, float scale)
    {
        DrawPicture("resources", corner + new Vector2(0, (BadgeSize - CoinSize) / 2 * scale), CoinSize * scale, SoftInk);
        var font = fonts.GetFont(MathF.Round(IncomeFont * scale));
        font.DrawText(_batch, Incomes[income], Vector2.Round(corner + new Vector2(CoinSize + 2, (BadgeSize - IncomeFont) / 2 - 0.5f) * scale), SoftInk);
    }

    private void DrawPicture(string name, Vector2 corner, float size, Color tint)
    {
        var picture = atlas[name];
        _batch.Draw(atlas.Texture, corner, picture, tint, 0, Vector2.Zero, new Vector2(size / picture.Width), SpriteEffects.None, 0);
    }

    private static string NameOf(ProvincePropertyType type) => type switch
    {
        ProvincePropertyType.Capital => "province_capital",
        ProvincePropertyType.Key => "province_key",
        ProvincePropertyType.Armed => "province_armed",
        ProvincePropertyType.Strategical => "province_strategical",
        ProvincePropertyType.Airfield => "province_airfield",
        ProvincePropertyType.Port => "province_port",
        _ => "province_dock",
    };
}
