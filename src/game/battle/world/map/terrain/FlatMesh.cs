using System.Numerics;

namespace MapRoom.World;

/// <summary>An indexed triangle mesh on the ground.</summary>
public sealed record FlatMesh(Vector2[] corners, ushort[] indices);
