namespace MapRoom.Ai;

/// <summary>One action of a fleet preset: the name of its class and its weight.</summary>
public readonly record struct AiNavyActionSettings(string actionType, int executionProbability);
