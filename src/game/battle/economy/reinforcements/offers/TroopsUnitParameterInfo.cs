namespace MapRoom.Economy;

internal sealed record TroopsUnitParameterInfo(string paramLocalizedName, int value, int maxValue) : ITroopsUnitParameterInfo;
