namespace MapRoom.Economy;

/// <summary>The provinces come in order of preference.</summary>
public sealed record StartBonusUnitsLocationParameters(int countryId, int[] provincesIds);
