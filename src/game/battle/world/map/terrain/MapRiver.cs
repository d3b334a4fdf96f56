using System.Numerics;

namespace MapRoom.World;

/// <summary>A river to look at; its width runs from 1 to 3.</summary>
public sealed record MapRiver(Vector2[] points, int width);
