namespace MapRoom.Ai;

public sealed record AiNavyActionPresetParameters(string name, AiNavyActionParams[] actions);
