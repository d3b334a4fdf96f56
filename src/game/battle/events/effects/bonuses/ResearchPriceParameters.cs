namespace MapRoom.Events;

/// <summary>Without trees it holds for all.</summary>
public sealed record ResearchPriceParameters(float percent, ScienceTreeType[]? tree = null);
