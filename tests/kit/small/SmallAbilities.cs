namespace MapRoom.Tests.Kit;

/// <summary>Gives abilities to a country of a small battle; by default none has any.</summary>
public static class SmallAbilities
{
    /// <summary>The parameters are the members of a JSON object, with apostrophes for quotes.</summary>
    public static PassiveAbilityParameters Ability(string type, string parameters, int unlockLevel = 1) =>
        new(type, [new(type, $"{{{parameters.Replace('\'', '"')}}}")], unlockLevel);

    public static SmallBattlePlan WithAbility(this SmallBattlePlan plan, string type, string parameters, int countryId = Nation.Red) =>
        plan.WithAbilities(new CountryPassiveAbilities(countryId, [], [Ability(type, parameters)]));

    public static SmallBattlePlan WithAbilities(this SmallBattlePlan plan, params CountryPassiveAbilities[] countries)
    {
        plan.Assets["configs/countries_passive_abilities"] = new CountriesPassiveAbilitiesConfig(countries);
        return plan;
    }
}
