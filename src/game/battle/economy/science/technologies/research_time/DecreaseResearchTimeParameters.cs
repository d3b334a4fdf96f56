namespace MapRoom.Economy;

/// <summary>The trees are named one by one, or the first entry is "All" or "Military".</summary>
public sealed record DecreaseResearchTimeParameters(string[] trees, int amount = 0);
