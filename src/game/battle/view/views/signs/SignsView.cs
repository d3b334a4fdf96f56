using System.Numerics;
using FontStashSharp;
using Microsoft.Xna.Framework.Graphics;
using Color = Microsoft.Xna.Framework.Color;

namespace MapRoom.BattleView;

/// <summary>The signs of provinces on the flat map, in a row below their names, and their incomes.</summary>
public sealed class SignsView(
    GraphicsDevice device, PictureAtlas atlas, FontSystem fonts, ProvinceIconsRenderer icons, IReadOnlyList<ProvinceName> provinces) : IDisposable
{
    /// <summary>Pixels of the style.</summary>
    private const float BadgeSize = 21, IconSize = 13, Gap = 2, IncomeFont = 17, CoinSize = 13, BelowName = 20;

    /// <summary>Longer rows lie over each other like chips, or they would reach into the neighbours' provinces.</summary>
    private const int LongRow = 3;
    private const float ChipStep = 15.5f;

    /// <summary>The political map has no names of towns: smaller badges hang below the markers.</summary>
    private const float PoliticalSize = 0.75f, BelowMarker = -5;

    private static readonly string[] Incomes = [.. Enumerable.Range(0, 200).Select(income => income.ToString(CultureInfo.InvariantCulture))];
    private static readonly Color Ink = new(42, 36, 27), SoftInk = new(62, 53, 39);

    private readonly SpriteBatch _batch = new(device);
    private float _opacity;

    public void Draw(MapFrame frame)
    {
        _opacity = frame.Look.FlatSigns;
        if (icons.mode == ProvinceIconsMode.Hidden || _opacity <= 0)
            return;
        _batch.Begin(SpriteSortMode.Deferred, BlendState.AlphaBlend, SamplerState.LinearClamp);
        for (var i = 0; i < provinces.Count; i++)
            if (frame.Visible.Contains(new Vector3(provinces[i].Flat.X, 0, provinces[i].Flat.Y)))
                DrawRow(provinces[i], frame);
        _batch.End();
    }

    public void Dispose() => _batch.Dispose();

    private void DrawRow(in ProvinceName province, MapFrame frame)
    {
        var scale = frame.StyleScale * float.Lerp(1, PoliticalSize, frame.Look.Political);
        var income = icons.showsIncomes ? Math.Min(icons.GetIncome(province.ProvinceId), Incomes.Length - 1) : 0;
        var count = icons.CountSigns(province.ProvinceId);
        if (count == 0 && income == 0)
            return;
        var step = count > LongRow ? ChipStep : BadgeSize + Gap;
        var badges = count == 0 ? 0 : (count - 1) * step + BadgeSize + Gap;
        var width = badges + (income > 0 ? IncomeWidth(income) : 0);
        var corner = MiddleOf(province, frame) - new Vector2(width, BadgeSize) * scale / 2;
        DrawBadges(province.ProvinceId, corner + new Vector2((count - 1) * step * scale, 0), step * scale, scale);
        if (income > 0)
            DrawIncome(income, corner + new Vector2(badges * scale, 0), scale);
    }

    /// <summary>From the last to the first, which lies on top.</summary>
    private void DrawBadges(int provinceId, Vector2 corner, float step, float scale)
    {
        for (var i = ProvinceSigns.InOrder.Length - 1; i >= 0; i--)
            if (icons.HasIcon(provinceId, ProvinceSigns.InOrder[i].Type))
            {
                DrawBadge(ProvinceSigns.InOrder[i].Picture, corner, scale);
                corner.X -= step;
            }
    }

    private static Vector2 MiddleOf(in ProvinceName province, MapFrame frame) =>
        frame.ToScreen(new Vector3(province.Flat.X, 0, province.Flat.Y)) + new Vector2(0, float.Lerp(BelowName, BelowMarker, frame.Look.Political) * frame.StyleScale);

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
        font.DrawText(_batch, Incomes[income], Vector2.Round(corner + new Vector2(CoinSize + 2, (BadgeSize - IncomeFont) / 2 - 0.5f) * scale), SoftInk * _opacity);
    }

    private void DrawPicture(string name, Vector2 corner, float size, Color tint)
    {
        var picture = atlas[name];
        _batch.Draw(atlas.Texture, corner, picture, tint * _opacity, 0, Vector2.Zero, new Vector2(size / picture.Width), SpriteEffects.None, 0);
    }
}
