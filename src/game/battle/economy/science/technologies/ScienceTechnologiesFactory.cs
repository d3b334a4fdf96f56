/*
 * Makes the object behind a technology according to its type and hands it the bonuses repository
 * that its kind works with: science, economy, diplomacy, readiness or units. CreateTechnology gets
 * the object from Create and then unlocks it if it is known from the start.
 */
namespace MapRoom.Economy;

public sealed class ScienceTechnologiesFactory(
    IScienceBonusesRepository science, IEconomyBonusesRepository economy, IDiplomacyBonusesRepository diplomacy,
    IReadinessBonusesRepository readiness, IUnitsBonusesRepository units, ITroopsUnitsFactory unitsFactory, IInterpreter interpreter)
    : BaseObject, IScienceTechnologiesFactory
{
    public IScienceTechnology CreateTechnology(ITechnologyParameters parameters)
    {
        var technology = Create(parameters);
        // Zero turns unlock at once, so the effect is applied before the technology is returned.
        // Going through StartUnlock also marks the effect as applied, so restoring a save in which
        // the technology is Unlocked does not apply it again.
        if (parameters.unlockedByDefault)
            technology.StartUnlock(turns: 0);
        return technology;
    }

    /// <summary>
    /// Each member of TechnologyType needs an arm here. A type without one, such as a number in the
    /// data that matches no member, reaches the last arm and stops the loading with an error,
    /// rather than giving a technology without effect. EmptyTechnology takes no parameters because
    /// it does nothing when unlocked.
    /// </summary>
    private ScienceTechnology Create(ITechnologyParameters parameters) => parameters.technologyType switch
    {
        TechnologyType.IncreaseScienceLevel => new IncreaseScienceLevelTechnology(parameters, science, interpreter),
        TechnologyType.DecreaseResearchTime => new DecreaseResearchTimeTechnology(parameters, science, interpreter),
        TechnologyType.DecreaseResearchPrice => new DecreaseResearchPriceTechnology(parameters, science, interpreter),
        TechnologyType.DecreaseHirePrice => new DecreaseReinforcementsHirePriceTechnology(parameters, economy, interpreter),
        TechnologyType.DecreaseHireCooldown => new DecreaseReinforcementsCooldownTechnology(parameters, economy, interpreter),
        TechnologyType.IncreaseDissolutionResources => new IncreaseDissolutionDivisionsResTechnology(parameters, economy, interpreter),
        TechnologyType.IncreaseResourcesIncome => new IncreaseResourcesIncomeTechnology(parameters, economy, interpreter),
        TechnologyType.Military => new MilitaryTechnology(parameters, units, unitsFactory),
        TechnologyType.IncreaseMaxDiplomacyPoints => new IncreaseMaxDiplomacyPointsTechnology(parameters, diplomacy, interpreter),
        TechnologyType.IncreaseDiplomacyPointsIncome => new IncreaseDiplomacyPointsIncomeTechnology(parameters, diplomacy, interpreter),
        TechnologyType.IncreaseChanceOfSuccessAction => new IncreaseChanceOfSuccessActionTechnology(parameters, diplomacy, interpreter),
        TechnologyType.ReduceDiplomacyActionPrice => new ReduceDiplomacyActionPriceTechnology(parameters, diplomacy, interpreter),
        TechnologyType.ReduceStartWarFatigue => new ReduceStartWarFatigueTechnology(parameters, interpreter, readiness),
        TechnologyType.Empty => new EmptyTechnology(),
        var unknown => throw new InvalidDataException($"Unknown type of technology: {unknown}"),
    };
}
