namespace MapRoom.Economy;

/// <summary>The amount is in percent. Without actions it holds for all that the kind can affect.</summary>
public sealed record DiplomacyActionsTechnologyParameters(float amount = 0, DiplomacyAction[]? actions = null);
