/*
 * Finds neighbours at id minus minProvinceId; ids past the end give an empty list, and ids must
 * not be below the minimum.
 */
namespace MapRoom.World;

public sealed class ProvincesNeighboursConfig(int minProvinceId, IReadOnlyList<int[]> neighbours) : IProvincesNeighboursConfig
{
    public IReadOnlyList<int> GetProvinceNeighbours(int provinceId) =>
        provinceId - minProvinceId < neighbours.Count ? neighbours[provinceId - minProvinceId] : [];
}
