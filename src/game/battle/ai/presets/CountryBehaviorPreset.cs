namespace MapRoom.Ai;

public sealed record CountryBehaviorPreset(int countryId, string presetName);
