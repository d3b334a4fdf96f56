namespace MapRoom.Diplomacy;

public sealed record DiplomacyPointsParameters(int startPoints, int maxPoints, int pointsPerTurn);
