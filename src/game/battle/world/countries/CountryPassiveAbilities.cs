namespace MapRoom.World;

/// <summary>The profile stores the chosen unique ability by its place in the list.</summary>
public sealed record CountryPassiveAbilities(
    int countryId,
    PassiveAbilityParameters[] uniquePassiveAbilities,
    PassiveAbilityParameters[] passiveAbilities);
