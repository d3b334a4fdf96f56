/*
 * Packs the pictures for map signs into one atlas: arrows joined from layers, then plates and
 * bars, chosen icons and flags. Other code finds them by the names given here, such as
 * "arrow_attack" or "unit_" with a type, so a renamed picture must be renamed there too.
 */
using Microsoft.Xna.Framework.Graphics;

namespace MapRoom.BattleView;

/// <summary>The pictures of all map signs. Plates, bars and arrows are stored at double size.</summary>
public static class MapSprites
{
    private const int AtlasSize = 1024;

    /// <summary>
    /// Names serve both as file names below "ui/2x/" and as keys in the atlas.
    /// </summary>
    private static readonly string[] Plates =
        ["marker_own", "marker_ally", "marker_enemy", "marker_neutral", "marker3d_own", "marker3d_ally", "marker3d_enemy", "marker3d_neutral",
            "bar_back", "bar_good", "bar_warn", "bar_bad"];

    public static SpriteAtlas Load(GraphicsDevice device, ContentFolder content)
    {
        var atlas = new SpriteAtlas(device, AtlasSize);
        foreach (var kind in new[] { "relocate", "attack", "support", "blow" })
            AddArrow(atlas, content, kind);
        foreach (var plate in Plates)
            atlas.Add(plate, Read(content, "ui/2x/" + plate));
        // Only unit, province and resources icons are taken, since the atlas has a fixed size.
        // Names are compared without an extension, which Read adds again.
        foreach (var address in content.List("sprites/icons/", ".png"))
            if (Path.GetFileName(address) is var name && (name.StartsWith("unit_", StringComparison.Ordinal) || name.StartsWith("province_", StringComparison.Ordinal) || name == "resources"))
                atlas.Add(name, Read(content, "icons/" + name));
        foreach (var address in content.List("sprites/flags/1x/ordinary-", ".png"))
            atlas.Add(Path.GetFileName(address), Read(content, "flags/1x/" + Path.GetFileName(address)));
        return atlas;
    }

    /// <summary>A ribbon is an arrow without its dark ground.</summary>
    private static void AddArrow(SpriteAtlas atlas, ContentFolder content, string kind)
    {
        // The ribbon is kept as a picture of its own before the dark back goes beneath it to make
        // the full arrow.
        var ribbon = Read(content, $"ui/2x/arrow_{kind}_contour").Under(Read(content, $"ui/2x/arrow_{kind}_fill"));
        atlas.Add("ribbon_" + kind, ribbon);
        atlas.Add("arrow_" + kind, Read(content, $"ui/2x/arrow_{kind}_back").Under(ribbon));
    }

    private static PixelPicture Read(ContentFolder content, string name) => PixelPicture.Read(File.ReadAllBytes(content.Get("sprites/" + name, ".png")));
}
