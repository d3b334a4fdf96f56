namespace MapRoom.Commands;

public interface IProvinceAllocationResult
{
    IReadOnlyList<int> lostWaterProvinces { get; }

    /// <summary>Provinces by receiving country, in the order in which they are given away.</summary>
    IReadOnlyDictionary<int, IReadOnlyList<int>> allocatedProvincesPerCountry { get; }
}
