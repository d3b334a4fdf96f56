namespace MapRoom.Diplomacy;

public sealed record TruceParameters(int country1Id, int country2Id, int turns);
