namespace MapRoom.Missions;

public sealed record AccumulateResourcesTaskParameters(int amount = 0);
