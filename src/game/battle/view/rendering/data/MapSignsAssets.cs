namespace MapRoom.BattleView;

/// <summary>Gathers the map's signs from the UI's sprites. Plates, bars and arrows are taken at 2x.</summary>
public sealed class MapSignsAssets(ContentFolder content) : IAssetSource
{
    public const string Address = "sprites/ui/slices";

    private static readonly string[] Plates =
    [
        "marker_own", "marker_ally", "marker_enemy", "marker_neutral", "marker3d_own", "marker3d_ally", "marker3d_enemy",
        "marker3d_neutral",
        "bar_back", "bar_good", "bar_warn", "bar_bad", "target_pointer", "target_confirmed", "tutorial_pointer",
    ];

    private static readonly string[] Arrows = ["relocate", "attack", "support", "blow"];

    public bool Reads(Type type) => type == typeof(MapSigns);

    public object? Read(string address, Type type)
    {
        if (content.Find(address, ".json") == null)
            return null;
        var pictures = new Dictionary<string, PixelPicture>();
        foreach (var plate in Plates)
            pictures[plate] = ReadPicture("sprites/ui/2x/" + plate);
        foreach (var arrow in Arrows)
            AddArrow(arrow, pictures);
        foreach (var picture in content.List("sprites/icons/unit_", ".png")
            .Append("sprites/icons/landing")
            .Append("sprites/effects/dust")
            .Append("sprites/effects/muzzle_flash"))
            pictures[Path.GetFileName(picture)] = ReadPicture(picture);
        foreach (var sign in content.List("sprites/icons/province_", ".png").Append("sprites/icons/resources"))
            pictures[Path.GetFileName(sign)] = ReadPicture(sign).Halve();
        foreach (var flag in content.List("sprites/flags/1x/ordinary-", ".png"))
            AddFlag(Path.GetFileName(flag), ReadPicture(flag), pictures);
        return new MapSigns(pictures, ReadFont("PTN77F", ".ttf"), ReadFont("PTS75F", ".ttf"), ReadFont("BebasNeue-Bold", ".otf"));
    }

    private static void AddFlag(string name, PixelPicture flag, Dictionary<string, PixelPicture> pictures)
    {
        pictures[name] = flag;
        pictures[MapSigns.Grey + name] = flag.ToGrey();
    }

    /// <summary>A ribbon is an arrow without its dark ground.</summary>
    private void AddArrow(string kind, Dictionary<string, PixelPicture> pictures)
    {
        var ribbon = ReadPicture($"sprites/ui/2x/arrow_{kind}_contour").Under(ReadPicture($"sprites/ui/2x/arrow_{kind}_fill"));
        pictures["ribbon_" + kind] = ribbon;
        pictures["arrow_" + kind] = ReadPicture($"sprites/ui/2x/arrow_{kind}_back").Under(ribbon);
    }

    private PixelPicture ReadPicture(string address) => PixelPicture.Read(File.ReadAllBytes(content.Get(address, ".png")));

    private byte[] ReadFont(string name, string extension) => File.ReadAllBytes(content.Get("fonts/" + name, extension));
}
