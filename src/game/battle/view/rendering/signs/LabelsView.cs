using System.Numerics;
using FontStashSharp;
using Microsoft.Xna.Framework.Graphics;
using Color = Microsoft.Xna.Framework.Color;

namespace MapRoom.BattleView;

/// <summary>
/// Names, signs and incomes of provinces on the flat map, close below their troops and of one size at every zoom. What finds
/// no room there steps aside; what finds none at all waits until the player comes closer.
/// </summary>
public sealed class LabelsView(
    GraphicsDevice device, PictureAtlas atlas, Letters letters, ProvinceIconsRenderer icons, ArrowsRenderer arrows,
    IReadOnlyList<ProvinceName> provinces) : IDisposable
{
    /// <summary>Pixels of the style.</summary>
    private const float Font = 17, NameHeight = 13, Tracking = 1, Glow = 2;
    private const float BadgeSize = 19, IconSize = 13, Gap = 1, CoinSize = 12, DigitWidth = 6.5f;

    /// <summary>From the troops' place to the middle of the first line, and the steps to the side.</summary>
    private const float BelowTroops = 31, AboveTroops = -38, BelowPoliticalTroops = 23, Step = 14;

    /// <summary>Longer rows have smaller signs, or they would reach into the neighbours' provinces.</summary>
    private const int LongRow = 3;
    private const float SmallBadge = 0.8f;

    /// <summary>An arrow takes its room as a chain of squares with this half size.</summary>
    private const float ArrowLink = 7;

    /// <summary>World units beyond the screen; labels there push those within it.</summary>
    private const float Margin = 2;

    private static readonly string[] Incomes = [.. Enumerable.Range(0, 200).Select(income => income.ToText())];
    private static readonly Color Ink = new(42, 36, 27), SoftInk = new(74, 63, 46), Paper = new(236, 226, 202);

    private readonly SpriteBatch _batch = new(device);
    private readonly LabelRoom _room = new();
    private readonly List<(ProvinceName Province, Vector2 Middle)> _rows = [];
    private MapFrame _frame = null!;
    private float _scale, _opacity;

    public void Draw(MapFrame frame, ReadOnlySpan<MarkerBox> markers)
    {
        if (icons.mode != ProvinceIconsMode.Flat)
            return;
        _frame = frame;
        _scale = frame.StyleScale;
        _room.Clear();
        foreach (var marker in markers)
            _room.Take(marker.Middle, marker.Half);
        if (arrows.arrowMode == CommandArrowMode.Mode2D)
            for (var i = 0; i < arrows.activeArrows.Count; i++)
                if (!arrows.activeArrows[i].isLanding)
                    TakeRoom(frame.GetCourse(arrows.activeArrows[i]));
        _batch.Begin(SpriteSortMode.Deferred, BlendState.AlphaBlend, SamplerState.LinearClamp);
        DrawNames();
        DrawRows();
        _batch.End();
    }

    public void Dispose() => _batch.Dispose();

    private void TakeRoom(ArrowCourse course)
    {
        var half = ArrowLink * _scale;
        var step = 2 * half / _frame.PixelsPerUnit;
        for (var along = step / 2; along < course.Length; along += step)
        {
            var place = course.At(along);
            var isHead = along > course.Length - ArrowCourse.Head * course.Width;
            _room.Take(_frame.ToScreen(new Vector3(place.X, 0, place.Y)), new Vector2(isHead ? 1.5f * half : half));
        }
    }

    private void DrawNames()
    {
        _opacity = (1 - _frame.Look.relief) * (1 - _frame.Look.political);
        _rows.Clear();
        var visible = _frame.Visible.Grow(Margin);
        for (var i = 0; i < provinces.Count; i++)
            if (visible.Contains(provinces[i].Troops))
                _rows.Add((provinces[i], DrawName(provinces[i])));
    }

    /// <summary>Returns the place for the signs.</summary>
    private Vector2 DrawName(in ProvinceName province)
    {
        var name = province.Text;
        var troops = _frame.ToScreen(province.Troops);
        if (_opacity <= 0)
            return troops + new Vector2(0, BelowPoliticalTroops) * _scale;
        var below = troops + new Vector2(0, BelowTroops) * _scale;
        var above = troops + new Vector2(0, AboveTroops) * _scale;
        var half =
            new Vector2(letters.OfSize(Font * _scale).MeasureString(name, characterSpacing: Tracking * _scale).X, NameHeight * _scale) / 2;
        var rowAlone = below + new Vector2(0, BadgeSize - NameHeight) * _scale / 2;
        if ((TakeNear(below, half) ?? _room.TakeFirst(half, above)) is not { } middle)
            return rowAlone;
        DrawWord(name, middle - new Vector2(half.X, 0), Ink, Tracking);
        return middle == above ? rowAlone : middle + new Vector2(0, NameHeight + BadgeSize + 2 * Gap) * _scale / 2;
    }

    /// <summary>A step aside or down is too short to take a name into the next province.</summary>
    private Vector2? TakeNear(Vector2 place, Vector2 half)
    {
        var aside = new Vector2(Step * _scale, 0);
        var lower = new Vector2(0, Step * _scale);
        return _room.TakeFirst(half, place, place + lower / 2, place - aside, place + aside, place + lower);
    }

    /// <summary>Where room is short, the signs matter more than the income.</summary>
    private void DrawRows()
    {
        _opacity = 1 - _frame.Look.relief;
        foreach (var (province, middle) in _rows)
            if (!icons.showsIncomes
                || !TryDrawRow(province, Math.Min(icons.GetIncome(province.ProvinceId), Incomes.Length - 1), middle))
                TryDrawRow(province, income: 0, middle);
    }

    private bool TryDrawRow(in ProvinceName province, int income, Vector2 place)
    {
        var count = icons.CountSigns(province.ProvinceId);
        var size = count > LongRow ? SmallBadge : 1;
        var badges = count == 0 ? 0 : count * (BadgeSize * size + Gap) + Gap;
        var half = new Vector2(badges + (income > 0 ? CoinSize + 2 * Gap + DigitWidth * Incomes[income].Length : 0), BadgeSize) * _scale
            / 2;
        if (half.X == 0 || TakeNear(place, half) is not { } middle)
            return false;
        var left = middle - new Vector2(half.X, 0);
        DrawBadges(province.ProvinceId, left, size);
        if (income > 0)
            DrawIncome(income, left + new Vector2(badges * _scale, 0));
        return true;
    }

    private void DrawBadges(int provinceId, Vector2 left, float size)
    {
        var middle = left + new Vector2(BadgeSize / 2 * size * _scale, 0);
        foreach (var (type, picture) in ProvinceSigns.InOrder)
            if (icons.ShowsIcon(provinceId, type))
            {
                DrawPicture("badge", middle, BadgeSize * size, Color.White);
                DrawPicture(picture, middle, IconSize * size, Ink);
                middle.X += (BadgeSize * size + Gap) * _scale;
            }
    }

    private void DrawIncome(int income, Vector2 left)
    {
        var coin = left + new Vector2(CoinSize / 2 * _scale, 0);
        _batch.Draw(atlas.Texture, Vector2.Round(coin - new Vector2(CoinSize / 2 * _scale)), atlas.White, Paper * _opacity, 0, Vector2.Zero,
            MathF.Round(CoinSize * _scale) / atlas.White.Width, SpriteEffects.None, 0);
        DrawPicture("resources", coin, CoinSize, SoftInk);
        DrawWord(Incomes[income], left + new Vector2((CoinSize + 2 * Gap) * _scale, 0), SoftInk, tracking: 0);
    }

    /// <summary>One blurred copy is too faint to lift a word off a border line.</summary>
    private void DrawWord(string word, Vector2 left, Color ink, float tracking)
    {
        var font = letters.OfSize(Font * _scale);
        var glow = (int)MathF.Round(Glow * _scale);
        var corner = Vector2.Round(left - new Vector2(0, (Font / 2 + 1) * _scale));
        for (var copy = 0; copy < 2; copy++)
            font.DrawText(_batch, word, corner - new Vector2(glow), Paper * _opacity, characterSpacing: tracking * _scale,
                effect: FontSystemEffect.Blurry, effectAmount: glow);
        font.DrawText(_batch, word, corner, ink * _opacity, characterSpacing: tracking * _scale);
    }

    private void DrawPicture(string name, Vector2 middle, float size, Color tint)
    {
        var picture = atlas[name];
        var pixels = MathF.Round(size * _scale);
        _batch.Draw(atlas.Texture, Vector2.Round(middle) - new Vector2(pixels / 2), picture, tint * _opacity, 0, Vector2.Zero,
            pixels / picture.Width, SpriteEffects.None, 0);
    }
}
