using System.Numerics;
using System.Runtime.InteropServices;
using MapRoom.Hud;
using Microsoft.Xna.Framework.Graphics;
using Color = Microsoft.Xna.Framework.Color;
using Rectangle = Microsoft.Xna.Framework.Rectangle;

namespace MapRoom.BattleView;

/// <summary>Flag, count, level and health of all visible troops: one draw call for the sprites, one for the text.</summary>
public sealed class MarkerView : IDisposable
{
    private const int LargestNumber = 1000;
    private const float PointerSize = 34;

    /// <summary>Markers so far beyond the screen push those within it, or they would jump as their neighbours come into sight.</summary>
    private const float Margin = 90;

    /// <summary>Ends of a plate that must not stretch, in pixels of the style.</summary>
    private const int RoundEnd = 12, PointedEnd = 18, StraightEnd = 10, BarEnd = 4;

    /// <summary>Seen from straight above, a marker over its figure would cover it.</summary>
    private static readonly Vector3 BehindBase = new(0, 0.15f, 0.34f);

    /// <summary>The level's brass tag.</summary>
    private static readonly Vector2 TagSize = new(20, 16);

    private static readonly string[] Numbers = [.. Enumerable.Range(0, LargestNumber).Select(number => number.ToText())];
    private static readonly string[] Levels = ["", "I", "II", "III", "IV", "V", "VI"];
    private static readonly Color Ink = new(240, 232, 212), DarkInk = new(42, 36, 27), Brass = new(239, 210, 143),
        Selected = new(242, 207, 120), Rule = new(74, 93, 83);

    private readonly SpriteBatch _batch;
    private readonly PictureAtlas _atlas;
    private readonly MarkerPictures _pictures;
    private readonly Letters _letters;
    private readonly BattleWorldView _worldView;
    private readonly TroopsSides _sides;
    private readonly ISelectedProvince _selectedProvince;
    private readonly List<MarkerBox> _standing = [], _carried = [];
    private MapLook _look;
    private float _scale, _time;

    public MarkerView(
        GraphicsDevice device, PictureAtlas atlas, Letters letters, BattleWorldView worldView, TroopsSides sides,
        ISelectedProvince selectedProvince)
    {
        (_batch, _atlas, _pictures, _letters) = (new SpriteBatch(device), atlas, new MarkerPictures(atlas), letters);
        (_worldView, _sides, _selectedProvince) = (worldView, sides, selectedProvince);
    }

    private bool isNear => _look.relief > 0.5f;

    /// <summary>The markers on the screen but those in the player's hand.</summary>
    public Span<MarkerBox> Standing => CollectionsMarshal.AsSpan(_standing);

    /// <summary>Troops in the player's hand push nobody aside: he is aiming at those below them.</summary>
    public void Arrange(MapFrame frame)
    {
        _look = frame.Look;
        _scale = frame.StyleScale;
        _time = frame.Time;
        _standing.Clear();
        _carried.Clear();
        for (var i = 0; i < _worldView.troopsItems.Count; i++)
            Collect(_worldView.troopsItems[i], frame);
        MarkerLayout.Spread(Standing);
        foreach (var box in _standing)
            box.Item.infoPanel.screenPlace = new ScreenPlace(box.Middle, box.Half);
    }

    public void Draw()
    {
        _batch.Begin(SpriteSortMode.Deferred, BlendState.AlphaBlend, SamplerState.LinearClamp);
        Draw(_standing);
        Draw(_carried);
        _batch.End();
    }

    public void Dispose() => _batch.Dispose();

    private void Draw(List<MarkerBox> boxes)
    {
        foreach (var box in boxes)
            DrawPictures(box);
        foreach (var box in boxes)
            DrawLetters(box);
    }

    private void Collect(ProvinceTroopsItem item, MapFrame frame)
    {
        item.infoPanel.screenPlace = null;
        if (!item.infoPanel.isVisible || !item.Node.IsActive || _look.countryNames >= 1)
            return;
        var box = Measure(item, frame);
        var reach = box.Half + new Vector2(Margin * _scale);
        if (Vector2.GreaterThanAll(box.Middle, -reach) && Vector2.LessThanAll(box.Middle, frame.ScreenSize + reach))
            (item.infoPanel.isAtDragLayer ? _carried : _standing).Add(box);
    }

    private MarkerBox Measure(ProvinceTroopsItem item, MapFrame frame)
    {
        var panel = item.infoPanel;
        var style = MarkerStyle.Of(_look, panel.showsLevel);
        var place = item.Node.LocalPosition;
        var side = _sides.GetSideOf(panel.flag);
        var half = new Vector2(style.Size.X + (side == Side.Enemy ? style.EnemyExtra : 0), style.Size.Y + 1.4f * style.Health) * _scale / 2;
        var foot = panel.isAtDragLayer ? place : _look.Flatten(place);
        var middle = frame.ToScreen(Vector3.Lerp(foot, place + Vector3.Lerp(panel.shift3D, BehindBase, frame.Steepness), _look.relief));
        return new MarkerBox(item, side, style, middle - new Vector2(0, half.Y * _look.relief), half);
    }

    private void DrawPictures(in MarkerBox box)
    {
        var panel = box.Item.infoPanel;
        var style = box.Style;
        var corner = Vector2.Round(box.Middle - box.Half);
        var inner = InnerCorner(box);
        var plate = new Vector2(2 * box.Half.X, style.Size.Y * _scale);
        if (box.Item.provinceId == _selectedProvince.id)
            DrawFrame(corner, plate + new Vector2(0, panel.showsHealth && style.Health > 1 ? style.Health * _scale : 0));
        DrawPlate(_pictures.GetPlate(box.Side, isNear), corner, plate,
            box.Side switch { Side.Enemy => PointedEnd, Side.Ally => RoundEnd, _ => StraightEnd });
        if (panel.flag != null)
            DrawFlag(_pictures.GetFlag(panel.flag, panel.isFlagLocked), inner + style.Flag * _scale, style.FlagSize * _scale);
        if (style.IconSize > 0)
            DrawPicture(_pictures.GetUnit(panel.unitIcon),
                inner + new Vector2(style.IconLeft, (style.Size.Y - style.IconSize) / 2) * _scale, new Vector2(style.IconSize * _scale),
                Color.White);
        if (panel.showsHealth && style.Health > 1)
            DrawHealth(inner + new Vector2(0, style.Size.Y + 2) * _scale, new Vector2(style.Size.X, style.Health) * _scale,
                panel.osFraction);
        if (panel.showsLevel && isNear)
            Fill(inner + new Vector2(style.Size.X - MarkerStyle.LevelRoom, 6) * _scale, new Vector2(1, style.Size.Y - 12) * _scale, Rule);
        else if (panel.showsLevel && _look.political < 0.5f)
            DrawTag(inner, style);
        if (box.Item.showsPointer && style.Health > 1)
            DrawPointer(new Vector2(box.Middle.X, corner.Y));
    }

    /// <summary>Without a light edge a black stripe would merge with the dark plate.</summary>
    private void DrawFlag(Rectangle flag, Vector2 corner, Vector2 size)
    {
        var edge = new Vector2(MathF.Round(_scale));
        Fill(Vector2.Round(corner) - edge, Vector2.Round(size) + 2 * edge, Ink);
        DrawPicture(flag, Vector2.Round(corner), Vector2.Round(size), Color.White);
    }

    private void DrawPointer(Vector2 foot)
    {
        var picture = _atlas["tutorial_pointer"];
        var rise = TroopsPointer.GetRise(_time) * _scale;
        _batch.Draw(_atlas.Texture, foot - new Vector2(0, rise), picture, Color.White, 0,
            new Vector2(picture.Width / 2f, picture.Height), PointerSize * _scale / picture.Width, SpriteEffects.None, 0);
    }

    private void DrawHealth(Vector2 corner, Vector2 size, float health)
    {
        DrawPlate(_pictures.BarBack, corner, size, BarEnd);
        DrawPicture(_pictures.GetBar(health), corner + new Vector2(_scale), (size - new Vector2(2 * _scale)) * new Vector2(health, 1),
            Color.White);
    }

    /// <summary>On the upper right corner.</summary>
    private void DrawTag(Vector2 inner, in MarkerStyle style)
    {
        var corner = inner + new Vector2(style.Size.X - TagSize.X + 5, -TagSize.Y / 2) * _scale;
        Fill(corner, TagSize * _scale, DarkInk);
        Fill(corner + new Vector2(_scale), (TagSize - new Vector2(2)) * _scale, Brass);
    }

    private void DrawLetters(in MarkerBox box)
    {
        var panel = box.Item.infoPanel;
        var style = box.Style;
        var inner = InnerCorner(box);
        var count = panel.amount is { } amount ? Numbers[Math.Min(amount, LargestNumber - 1)] : "?";
        DrawWord(count, style.CountFont, inner + new Vector2(style.CountMiddle, style.Size.Y / 2) * _scale, Ink);
        if (panel.showsLevel && isNear)
            DrawWord(LevelOf(panel), MarkerStyle.LevelFont,
                inner + new Vector2(style.Size.X - MarkerStyle.LevelRoom / 2 - 1, style.Size.Y / 2) * _scale, Brass);
        else if (panel.showsLevel && _look.political < 0.5f)
            DrawWord(LevelOf(panel), MarkerStyle.LevelFont, inner + new Vector2(style.Size.X - TagSize.X / 2 + 5, 0) * _scale, DarkInk);
    }

    private static string LevelOf(TroopsInfoPanel panel) => Levels[Math.Min(panel.level, Levels.Length - 1)];

    private Vector2 InnerCorner(in MarkerBox box) =>
        Vector2.Round(box.Middle - box.Half) + new Vector2(box.Half.X - box.Style.Size.X * _scale / 2, 0);

    /// <summary>A line reaches higher than its capitals, so half of its height would put them below the middle.</summary>
    private void DrawWord(string word, float size, Vector2 middle, Color ink)
    {
        var font = _letters.OfSize(size * _scale);
        var capital = font.TextBounds("I", Microsoft.Xna.Framework.Vector2.Zero);
        var half = new Vector2(font.MeasureString(word).X, capital.Y + capital.Y2) / 2;
        font.DrawText(_batch, word, Vector2.Round(middle - half), ink);
    }

    private void DrawFrame(Vector2 corner, Vector2 size)
    {
        Fill(corner - new Vector2(5 * _scale), size + new Vector2(10 * _scale), DarkInk);
        Fill(corner - new Vector2(4 * _scale), size + new Vector2(8 * _scale), Selected);
    }

    private void Fill(Vector2 corner, Vector2 size, Color colour) => DrawPicture(_atlas.White, corner, size, colour);

    private void DrawPicture(Rectangle picture, Vector2 corner, Vector2 size, Color tint) =>
        _batch.Draw(_atlas.Texture, corner, picture, tint, 0, Vector2.Zero, size / new Vector2(picture.Width, picture.Height),
            SpriteEffects.None, 0);

    /// <summary>A three-slice sprite. The ends are given at 1x, the atlas holds 2x.</summary>
    private void DrawPlate(Rectangle picture, Vector2 corner, Vector2 size, int end)
    {
        var left = picture with { Width = 2 * end };
        var width = end * _scale;
        DrawPicture(left, corner, new Vector2(width, size.Y), Color.White);
        DrawPicture(left with { X = picture.Right - 2 * end }, corner + new Vector2(size.X - width, 0), new Vector2(width, size.Y),
            Color.White);
        DrawPicture(left with { X = picture.X + 2 * end, Width = picture.Width - 4 * end }, corner + new Vector2(width, 0),
            new Vector2(size.X - 2 * width, size.Y), Color.White);
    }
}
