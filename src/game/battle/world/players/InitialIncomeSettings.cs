namespace MapRoom.World;

public sealed record InitialIncomeSettings(int countryId, int initialIncomeResources);
