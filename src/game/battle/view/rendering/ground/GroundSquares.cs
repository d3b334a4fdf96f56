/*
 * Cuts the ground into square quads and sorts them into a land mesh and a water mesh by how far
 * their middles lie from the coast. Add walks the grid of squares and fills two builders, and
 * Build then turns what they hold into device meshes, so Add has to run first. Every quad is filed
 * under the grid cell of its middle, together with its four vertices.
 */
using System.Numerics;
using Microsoft.Xna.Framework.Graphics;

namespace MapRoom.BattleView;

/// <summary>The quads of the land and water meshes; those at the coast belong to both.</summary>
public sealed class GroundSquares(CellGrid grid)
{
    /// <summary>How far the quads reach beyond the coast, in map pixels.</summary>
    private const float CoastReach = 3;

    private readonly CellMeshBuilder<VertexPosition> _land = new(grid), _water = new(grid);

    public void Add(MapCoast coast, float pixelsPerWorldUnit, int columns, Func<Vector2, float> heightAt)
    {
        var size = grid.Ground.Width / columns;
        // Half the diagonal of a square is about 0.71 of its side, so 0.75 covers a coast that
        // cuts only a corner. A side of 2 world units at 4 pixels each gives 2 * 4 * 0.75 + 3 = 9
        // pixels.
        var reach = size * pixelsPerWorldUnit * 0.75f + CoastReach;
        for (var row = 0; row < grid.Ground.Depth / size; row++)
            for (var column = 0; column < columns; column++)
            {
                // The row is divided by the columns too: both coordinates are fractions of the
                // map's width, as the squares are as deep as they are wide.
                var inland = coast.GetDistanceAt(new Vector2(column + 0.5f, row + 0.5f) / columns);
                // With a reach of 9, a middle 20 pixels inland gives land alone, -20 water alone,
                // and 4 both.
                if (inland > -reach)
                    AddSquare(_land, column, row, size, heightAt);
                if (inland < reach)
                    AddSquare(_water, column, row, size, heightAt);
            }
    }

    public (CellMesh<VertexPosition> Land, CellMesh<VertexPosition> Water) Build(GraphicsDevice device) =>
        (new CellMesh<VertexPosition>(device, _land), new CellMesh<VertexPosition>(device, _water));

    /// <summary>Neighbouring quads compute identical vertices, or cracks would open between them.</summary>
    private void AddSquare(CellMeshBuilder<VertexPosition> mesh, int column, int row, float size, Func<Vector2, float> heightAt)
    {
        var ground = grid.Ground;
        var cell = grid.CellAt(ground.West + (column + 0.5f) * size, ground.North - (row + 0.5f) * size);
        mesh.AddSquare(cell, Corner(column, row), Corner(column + 1, row), Corner(column + 1, row + 1), Corner(column, row + 1));

        int Corner(int east, int south)
        {
            // Positions come from whole corner numbers: the right side of column 3 and the left
            // side of column 4 both use east = 4 and get the same floats.
            var place = new Vector2(ground.West + east * size, ground.North - south * size);
            return mesh.AddVertex(cell, new VertexPosition(new Vector3(place.X, heightAt(place), place.Y)));
        }
    }
}
