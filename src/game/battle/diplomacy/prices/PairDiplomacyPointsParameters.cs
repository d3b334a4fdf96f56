namespace MapRoom.Diplomacy;

public sealed record PairDiplomacyPointsParameters(string scenarioId, int countryId, DiplomacyPointsParameters pointsParameters);
