namespace MapRoom.Ai;

/// <summary>A province worth a command; the higher the rating, the sooner it is tried.</summary>
public readonly record struct AiBattleCommandsTarget(int provinceId, int rating);
