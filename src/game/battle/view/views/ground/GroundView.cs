/*
 * Draws the map's ground as two layers, water first and land blended over it. The constructor
 * builds both layers twice: once with the terrain's heights and once flat, and Draw picks the pair
 * by the look of the frame. Fixed textures are set on the effects once, while Prepare sets what
 * changes with the camera. The meshes are split into grid cells, and only those visible in the
 * frame are asked for.
 */
using System.Numerics;
using Microsoft.Xna.Framework.Graphics;

namespace MapRoom.BattleView;

/// <summary>Water and land. Land lies on the water and ends in a soft edge of one screen pixel along the coast.</summary>
public sealed class GroundView : IDisposable
{
    /// <summary>
    /// A plane needs no more squares for its shape; they only have to be small enough to sort into
    /// land, water and cells.
    /// </summary>
    private const int FlatColumns = 64;

    /// <summary>How far the mesh reaches beyond the coast, in map pixels.</summary>
    private const float CoastReach = 3;

    /// <summary>With the map's colours switched on, so much more of them shows on the landscape.</summary>
    private const float SolidColours = 0.3f;

    /// <summary>
    /// Lamp colour at full relief; it fades to white as the relief sinks to 0.
    /// </summary>
    private static readonly Vector3 NearLamp = new(0.97f, 0.91f, 0.80f);

    private readonly GraphicsDevice _device;
    private readonly GroundTextures _textures;
    private readonly Effect _landEffect, _waterEffect;
    private readonly CellMesh<VertexPosition> _land, _water, _flatLand, _flatWater;
    private readonly float _worldToPixels;

    public GroundView(GraphicsDevice device, EffectShelf effects, MapPictureData data, TerrainHeights terrain, CellGrid grid, float pixelsPerWorldUnit, Texture2D owners, ViewMask mask)
    {
        _device = device;
        _worldToPixels = pixelsPerWorldUnit;
        _textures = new GroundTextures(device, data);
        _landEffect = effects.Make("ground", "land").Set("Paper", _textures.Paper).Set("Owners", owners).Set("Coast", _textures.Coast)
            .Set("Mask", mask.Texture).Set("Grain", _textures.Grain).Set("Map", grid.Ground.Place);
        _waterEffect = effects.Make("ground", "water").Set("Sea", _textures.Sea).Set("Coast", _textures.Coast).Set("Mask", mask.Texture).Set("Map", grid.Ground.Place);
        (_land, _water) = MakeMeshes(data.coast, grid, terrain.Columns, terrain.HeightAt);
        (_flatLand, _flatWater) = MakeMeshes(data.coast, grid, FlatColumns, _ => 0);
    }

    public void Draw(MapFrame frame, ViewMask mask, bool hasSolidColours)
    {
        var look = frame.Look;
        // Water is drawn opaque and first, because the soft edge of the land blends with what is
        // already there.
        _device.Use(BlendState.Opaque, DepthStencilState.Default);
        Prepare(_waterEffect, frame, mask).Set("Time", frame.Time);
        (look.IsFlat ? _flatWater : _water).Draw(_waterEffect, frame.Visible);
        _device.Use(BlendState.AlphaBlend, DepthStencilState.Default);
        _device.SamplerStates[4] = SamplerState.LinearWrap;
        // The extra colour fades out as the political map fades in. At Political 0 it is 0.3,
        // which adds 0.3 to the tint's X and 0.15 to its Y; at Political 1 nothing is added.
        var colours = hasSolidColours ? SolidColours * (1 - look.Political) : 0;
        Prepare(_landEffect, frame, mask)
            .Set("Tint", new Vector4(look.Tint.X + colours, look.Tint.Y + colours / 2, look.Tint.Z, 0.16f * (1 - look.Political) + 0.05f))
            .Set("Lamp", new Vector4(Vector3.Lerp(Vector3.One, NearLamp, look.Relief), 0.42f * look.Objects));
        (look.IsFlat ? _flatLand : _land).Draw(_landEffect, frame.Visible);
    }

    /// <summary>
    /// Frees what the constructor made for itself, the textures and four meshes; the owners texture
    /// and the mask were handed in and are left alone.
    /// </summary>
    public void Dispose()
    {
        _textures.Dispose();
        _land.Dispose();
        _water.Dispose();
        _flatLand.Dispose();
        _flatWater.Dispose();
    }

    /// <summary>
    /// Must run before each draw with an effect, or it would use the camera and mask area of an
    /// earlier frame.
    /// </summary>
    private Effect Prepare(Effect effect, MapFrame frame, ViewMask mask) => effect
        .Set("ViewProjection", frame.ViewProjection)
        .Set("Ground", new Vector2(frame.Look.Relief, frame.Focal / _worldToPixels))
        .Set("MaskPlace", mask.Area.Place);

    /// <summary>Squares of land and water; those at the coast belong to both.</summary>
    private (CellMesh<VertexPosition> Land, CellMesh<VertexPosition> Water) MakeMeshes(MapCoast coast, CellGrid grid, int columns, Func<Vector2, float> heightAt)
    {
        var (land, water) = (new CellMeshBuilder<VertexPosition>(grid), new CellMeshBuilder<VertexPosition>(grid));
        var size = grid.Ground.Width / columns;
        // Reach is in map pixels, like the distances. Half the diagonal of a square is about 0.71
        // of its edge, so 0.75 covers its corners when only its middle is measured. A square of 8
        // pixels gives 8 * 0.75 + 3 = 9: from -9 to 9 it goes into both meshes.
        var reach = size * _worldToPixels * 0.75f + CoastReach;
        // The limit is a fraction, so a partial last row still gets squares: a depth of 10.5
        // squares makes 11 rows.
        for (var row = 0; row < grid.Ground.Depth / size; row++)
            for (var column = 0; column < columns; column++)
            {
                var middle = new Vector2(grid.Ground.West + (column + 0.5f) * size, grid.Ground.North - (row + 0.5f) * size);
                var inland = DistanceToCoast(coast, grid.Ground, middle);
                if (inland > -reach)
                    AddSquare(land, column, row, size, heightAt);
                if (inland < reach)
                    AddSquare(water, column, row, size, heightAt);
            }
        return (new CellMesh<VertexPosition>(_device, land), new CellMesh<VertexPosition>(_device, water));
    }

    /// <summary>
    /// Positive inland and negative at sea. The nearest texel to the north-west is taken without
    /// blending, and the scale of the width serves both axes, so texels must be square on the
    /// ground.
    /// </summary>
    private static float DistanceToCoast(MapCoast coast, GroundRect ground, Vector2 place)
    {
        var scale = coast.width / ground.Width;
        var (x, y) = ((int)((place.X - ground.West) * scale), (int)((ground.North - place.Y) * scale));
        // The partial last row can have its middle south of the picture; the cap keeps the index
        // inside the array.
        return (float)coast.distances[Math.Min(y * coast.width + x, coast.distances.Length - 1)];
    }

    /// <summary>Neighbours compute the same corners, or the background would shine through between them.</summary>
    private static void AddSquare(CellMeshBuilder<VertexPosition> mesh, int column, int row, float size, Func<Vector2, float> heightAt)
    {
        var ground = mesh.Grid.Ground;
        // The middle decides the cell, so all four corners go to one cell even when the square
        // crosses a cell's edge.
        var cell = mesh.Grid.CellAt(ground.West + (column + 0.5f) * size, ground.North - (row + 0.5f) * size);
        mesh.AddSquare(cell, Corner(column, row), Corner(column + 1, row), Corner(column + 1, row + 1), Corner(column, row + 1));

        int Corner(int east, int south)
        {
            // Corners come from whole numbers: the east side of column 3 and the west side of
            // column 4 both compute West + 4 * size, with the same rounding.
            var place = new Vector2(ground.West + east * size, ground.North - south * size);
            // North on the ground becomes Z in the world, and the height becomes Y.
            return mesh.AddVertex(cell, new VertexPosition(new Vector3(place.X, heightAt(place), place.Y)));
        }
    }
}
