namespace MapRoom.Economy;

public sealed class ReinforcementsSpawnEverywhereAbility : BaseObject
{
    public ReinforcementsSpawnEverywhereAbility(IPassiveAbilityParameters ability, ILandReinforcementsLocationsProvider locations) =>
        locations.SetUnitTypeEverywhereAvailableFor(ability.countryId, ability.parameters.Get<TroopsUnitType>("unit_type"));
}
