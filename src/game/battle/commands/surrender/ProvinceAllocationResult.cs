namespace MapRoom.Commands;

internal sealed record ProvinceAllocationResult(
    IReadOnlyList<int> lostWaterProvinces,
    IReadOnlyDictionary<int, IReadOnlyList<int>> allocatedProvincesPerCountry) : IProvinceAllocationResult;
