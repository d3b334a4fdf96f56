namespace MapRoom.Commands;

/// <summary>One attack that failed.</summary>
internal readonly record struct ProtectedProvince(int victimProvinceId, IReadOnlyList<int> aggressorProvincesIds, int aggressorCountryId);
