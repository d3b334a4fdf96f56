namespace MapRoom.Missions;

public sealed record DestroyCountriesTaskParameters(int[]? countriesIds = null, int? amount = null);
