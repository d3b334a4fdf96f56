namespace MapRoom.World;

/// <summary>A province cut into triangles.</summary>
/// <param name="provinceId">Whose shape this is.</param>
/// <param name="fill">The province itself.</param>
/// <param name="skirt">The province, a little wider: painted first, so that colours reach below the lines of its border.</param>
public sealed record ProvinceShape(int provinceId, FlatMesh fill, FlatMesh skirt);
