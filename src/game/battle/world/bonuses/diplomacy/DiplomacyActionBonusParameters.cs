namespace MapRoom.World;

internal sealed record DiplomacyActionBonusParameters(DiplomacyAction actionType) : IDiplomacyActionBonusParameters;
