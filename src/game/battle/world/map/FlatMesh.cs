using System.Numerics;

namespace MapRoom.World;

/// <summary>Triangles on the ground; three indices make one.</summary>
public sealed record FlatMesh(Vector2[] corners, ushort[] indices);
