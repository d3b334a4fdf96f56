namespace MapRoom.World;

/// <summary>Which provinces touch each other, over land and water.</summary>
public interface IProvincesNeighboursConfig
{
    IReadOnlyList<int> GetProvinceNeighbours(int provinceId);
}
