namespace MapRoom.Economy;

public sealed class ReinforcementsInfoProvider(
    IReinforcementsRepository repository, IPlayer userPlayer, ITroopsUnitsFactory unitsFactory,
    ILandReinforcementsLocationsProvider locations)
    : BaseObject, IReinforcementsInfoProvider
{
    private const int NoUnit = -1;

    public Sprite? ownerCountryFlag => userPlayer.country.GetFlag(CountryFlag.Corner);

    public bool hasLockedReinforcements => offers.Any(offer => offer.turnsTillUnlock > 0);

    public int resetCooldownPrice => repository.resetCooldownPrice;

    public bool reinforcementsCooldownJustNotResetAtCurrentTurn =>
        repository.CountryReinforcementsCooldownJustNotResetAtCurrentTurn(countryId);

    private int countryId => userPlayer.country.id;

    private IReadOnlyList<IReinforcements> offers => repository.GetReinforcementsFor(countryId) ?? [];

    public IReinforcementStateInfo[]? GetReinforcementsOf(ReinforcementsType type) =>
        offers.Where(offer => offer.type == type).Select(Describe).ToArray() is { Length: > 0 } found ? found : null;

    public IReinforcementStateInfo? GetReinforcementsInfoBy(string reinforcementsEntityId) =>
        offers.Where(offer => offer.id == reinforcementsEntityId).Select(Describe).FirstOrDefault();

    public IReinforcementsDetailedInfo? GetReinforcementsDetails(string reinforcementsEntityId)
    {
        if (GetReinforcementsInfoBy(reinforcementsEntityId) is not { } offer)
            return null;
        var title = unitsFactory.AddLevelTo(offer.unitsName, offer.unitsLevel);
        return new ReinforcementsDetailedInfo(
            offer.unitsType, title, offer.unitsLevel, offer.turnsTillUnlock, offer.hirePrice,
            GetParameters(offer.unitsType), offer.isBlocked, locations.IsUnitTypeEverywhereAvailableFor(countryId, offer.unitsType));
    }

    public int GetReinforcementsTurnsTillUnlock(string reinforcementsEntityId) =>
        GetReinforcementsInfoBy(reinforcementsEntityId)?.turnsTillUnlock ?? 0;

    public void ResetReinforcementsCooldown() => repository.ResetReinforcementsCooldown(countryId);

    public void LockReinforcementsEntity(string reinforcementsEntityId) => repository.LockReinforcement(countryId, reinforcementsEntityId);

    private IReinforcementStateInfo Describe(IReinforcements offer) =>
        new ReinforcementStateInfo(
            offer, unitsFactory.GetLocalizedName(offer.unitsType), GetUnitInfo(offer.unitsType).GetLevelCurrentValue());

    private TroopsUnitParameterInfo[] GetParameters(TroopsUnitType unitType)
    {
        var unit = GetUnitInfo(unitType);
        return
        [
            .. unit.allParameters.Select(parameter => new TroopsUnitParameterInfo(
                unitsFactory.GetNameOfParameter(parameter, unitType),
                unit.GetParameterCurrentValue(parameter, NoUnit, combatInfo: null),
                unit.GetParameterMaxValue(parameter))),
        ];
    }

    private ICountryUnitData GetUnitInfo(TroopsUnitType unitType) => unitsFactory.GetUnitInfo(unitType, countryId)!;
}
