namespace MapRoom.Commands;

/// <param name="countryId">The country.</param>
/// <param name="startReadiness">Its readiness when a battle begins.</param>
/// <param name="factor">Multiplies every change of its readiness.</param>
public sealed record CountryFatigueFactorParameters(int countryId, float startReadiness, float factor = 1);
