namespace MapRoom.Missions;

public sealed record CountryLostProvincesParameters(int countryId = 0, int[]? provincesIds = null, string? provincesFilter = null);
