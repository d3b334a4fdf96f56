namespace MapRoom.DiplomacyAi;

public sealed record TwoCountriesSympathyParameters(int countryId1, int countryId2, float sympathy);
