namespace MapRoom.Commands;

/// <summary>"configs/countries_fatigue_factors".</summary>
public sealed record CountriesFatigueSettings(CountryFatigueFactorParameters[] factors);
