namespace MapRoom.Ai;

/// <summary>What a fleet may do; the probability is a weight.</summary>
public sealed record AiNavyActionParams(string actionName, int probability);
