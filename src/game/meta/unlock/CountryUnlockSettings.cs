namespace MapRoom.Meta;

public sealed record CountryUnlockSettings(
    string map, int id, int price, int linePosition, int columnPosition, int[]? blockingCountries = null);
