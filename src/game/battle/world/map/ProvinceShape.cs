namespace MapRoom.World;

/// <summary>A province cut into triangles.</summary>
/// <param name="provinceId">Whose shape this is.</param>
/// <param name="rings">Its outlines as numbers of borders: n runs as it is stored, −n−1 backwards.</param>
/// <param name="fill">The province itself.</param>
/// <param name="skirt">The province, a little wider: painted first, so that colours reach below the lines of its border.</param>
public sealed record ProvinceShape(int provinceId, int[][] rings, FlatMesh fill, FlatMesh skirt);
