namespace MapRoom.Missions;

public sealed record DecreaseCountryProvincesParameters(int countryId = 0, int amount = 0, string? provincesFilter = null);
