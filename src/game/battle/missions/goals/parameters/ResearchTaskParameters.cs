namespace MapRoom.Missions;

public sealed record ResearchTaskParameters(int amount = 0, int? researchIndex = null, ScienceTreeType[]? trees = null);
