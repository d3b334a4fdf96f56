namespace MapRoom.Commands;

/// <param name="countryId">The country.</param>
/// <param name="factor">Multiplies every change of its readiness.</param>
/// <param name="startReadiness">Its readiness when a battle begins.</param>
public sealed record CountryFatigueFactorParameters(int countryId, float factor, float startReadiness);
