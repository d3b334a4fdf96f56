using System.Numerics;

namespace MapRoom.Baker;

/// <summary>One map with all that several of its files are made from.</summary>
public sealed class MapPlan
{
    /// <summary>Buildings at their drawn size would dwarf the figures and crowd small provinces.</summary>
    private const float BuildingScale = 0.8f;

    private readonly Lazy<TerrainHeights> _terrain;
    private readonly Lazy<short[][]> _touchGrid;
    private readonly Lazy<Dictionary<int, SceneryThing>> _towns;
    private readonly Lazy<NamePlaces> _names;

    /// <param name="map">The map's name in lower case.</param>
    /// <param name="content">The game's content; provinces have their names there.</param>
    public MapPlan(string map, string content)
    {
        Drawing = new MapDrawing(Path.Combine("tools", "baker", map));
        Lines = new HandDrawing(Drawing);
        Space = new MapSpace(Drawing);
        Scenery = Array.ConvertAll(Json.Read<SceneryFile>(Path.Combine(Drawing.Folder, "scenery.json"), "scenery").things, ToScale);
        _terrain = new Lazy<TerrainHeights>(() => Terrain.Bake(Drawing, Space));
        _touchGrid = new Lazy<short[][]>(() => TouchGrid.Paint(Drawing, Lines.Borders));
        _towns = new Lazy<Dictionary<int, SceneryThing>>(() => Baker.Towns.Find(this));
        _names = new Lazy<NamePlaces>(() => new NamePlaces(this, Json.Read<ProvincesLocalizationConfig>(
            Path.Combine(content, "configs", "map", map, "localization.json"), "localization")));
    }

    public MapDrawing Drawing { get; }

    /// <summary>The drawing's lines as the player sees and touches them.</summary>
    public HandDrawing Lines { get; }
    public MapSpace Space { get; }
    public SceneryThing[] Scenery { get; }
    public TerrainHeights Heights => _terrain.Value;
    public short[][] Touch => _touchGrid.Value;
    public Dictionary<int, SceneryThing> Towns => _towns.Value;
    public NamePlaces Names => _names.Value;

    /// <summary>−1 beyond the map's edge.</summary>
    public int ProvinceAt(Vector2 world)
    {
        var square = Space.ToPixel(world) / ProvincesTouchGrid.TOUCH_GRID_COMPRESSION_FACTOR;
        var column = (int)MathF.Floor(square.X);
        var row = (int)MathF.Floor(square.Y);
        return (uint)row < Touch.Length && (uint)column < Touch[row].Length ? Touch[row][column] : -1;
    }

    public Vector3 OnGround(Vector2 pixel)
    {
        var place = Space.ToWorld(pixel);
        return new Vector3(place.X, Heights.HeightAt(place), place.Y);
    }

    private static SceneryThing ToScale(SceneryThing thing) => thing.IsNature ? thing : thing with { size = thing.size * BuildingScale };
}
