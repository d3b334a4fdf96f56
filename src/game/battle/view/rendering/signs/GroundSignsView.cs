using System.Numerics;
using Microsoft.Xna.Framework.Graphics;
using Color = Microsoft.Xna.Framework.Color;

namespace MapRoom.BattleView;

/// <summary>The signs of provinces in the landscape: they lie on the ground below the names, so figures stand before them.</summary>
public sealed class GroundSignsView(
    GraphicsDevice device, EffectShelf effects, PictureAtlas atlas, ProvinceIconsRenderer icons, IReadOnlyList<ProvinceName> provinces,
    Func<Vector2, float> heightAt)
{
    /// <summary>The place of the longest row that is common, in world units.</summary>
    public const float BelowName = 0.22f, RowWidth = 5 * (BadgeSize + Gap);

    private const float BadgeSize = 0.18f, IconSize = 0.125f, Gap = 0.015f, SmallestSize = 0.8f;

    /// <summary>The height of a tree that would hide a row.</summary>
    private const float RoomAround = 0.12f;

    /// <summary>Two triangles.</summary>
    private static readonly (int East, int South)[] Square = [(0, 0), (1, 0), (1, 1), (0, 0), (1, 1), (0, 1)];

    private static readonly Color Ink = new(42, 36, 27);

    private readonly Effect _effect = effects.Make("picture", "picture").Set("Letters", atlas.Texture);
    private VertexPositionColorTexture[] _corners = new VertexPositionColorTexture[600];
    private int _count;

    /// <summary>
    /// Whether something would hide the signs below a province's name. Things stand up, so they cover what lies north of their foot.
    /// </summary>
    public static bool WouldHide(in ProvinceName province, Vector2 thing) => province.IsSpecial
        && MathF.Abs(thing.X - province.Near.X) < RowWidth / 2 + RoomAround
        && MathF.Abs(thing.Y + RoomAround / 2 - province.Near.Y + BelowName * SizeOf(province)) < BadgeSize / 2 + RoomAround;

    public void Draw(MapFrame frame)
    {
        _count = 0;
        for (var i = 0; i < provinces.Count; i++)
            if (frame.Visible.Contains(new Vector3(provinces[i].Near.X, 0, provinces[i].Near.Y)))
                AddRow(provinces[i]);
        if (_count == 0)
            return;
        device.Use(BlendState.AlphaBlend, DepthStencilState.DepthRead);
        _effect.Set("ViewProjection", frame.ViewProjection)
            .Set("Look", new Vector3(frame.Look.relief, frame.Look.relief, LinePen.OverLines)).Apply();
        device.DrawUserPrimitives(PrimitiveType.TriangleList, _corners, 0, _count / 3);
    }

    /// <summary>Signs shrink with their name, but stay readable.</summary>
    private static float SizeOf(in ProvinceName province) => MathF.Max(province.NearSize, SmallestSize);

    private void AddRow(in ProvinceName province)
    {
        var size = SizeOf(province);
        var middle = province.Near - new Vector2((icons.CountSigns(province.ProvinceId) - 1) * (BadgeSize + Gap) / 2, BelowName) * size;
        foreach (var (type, picture) in ProvinceSigns.InOrder)
            if (icons.HasIcon(province.ProvinceId, type))
            {
                AddPicture("badge", middle, BadgeSize * size, Color.White);
                AddPicture(picture, middle, IconSize * size, Ink);
                middle.X += (BadgeSize + Gap) * size;
            }
    }

    private void AddPicture(string name, Vector2 middle, float size, Color tint)
    {
        if (_count + 6 > _corners.Length)
            Array.Resize(ref _corners, 2 * _corners.Length);
        var (picture, height) = (atlas[name], heightAt(middle)); // level, or slopes would pull the circles out of shape
        foreach (var (east, south) in Square)
        {
            var place = middle + new Vector2(east - 0.5f, 0.5f - south) * size;
            _corners[_count++] = new VertexPositionColorTexture(new Vector3(place.X, height, place.Y), tint,
                new Vector2(picture.X + east * picture.Width, picture.Y + south * picture.Height) / atlas.Texture.Width);
        }
    }
}
