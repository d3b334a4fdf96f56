/*
 * Compares four tables with the scenarios of the pack. Readiness is kept by country for all
 * scenarios together, while ratings, released units and first incomes have rows by scenario.
 * Within a scenario's income row the countries are compared once more with its players.
 */
using MapRoom.Commands;
using MapRoom.World;

namespace MapRoom.ContentCheck;

/// <summary>Does each country of each scenario have its readiness, its first income and a place in the ratings?</summary>
public sealed class EveryPlayerHasItsTables : IQuestion
{
    public IEnumerable<string> FindFaults(Pack pack)
    {
        // One row serves a country in whichever scenario it plays, so the players of all scenarios
        // are looked up in this one table. A startReadiness of 100 passes; 0 and 101 do not.
        var readiness = pack.Get<CountriesFatigueSettings>("configs/countries_fatigue_factors").factors;
        // Here missionId holds a scenario's id. A scenario without a row yields nothing in the
        // join at the end of the list, so its absence has to be found by the comparison of ids
        // before it.
        var incomes = pack.Get<MissionsInitialIncomeParameters>("configs/initial_income").scenarios;
        var ranks = pack.Get<StatisticsRatingsSettings>("configs/statistics_ratings").minRankSettings;
        var released = pack.Get<UnitsReleaseParameters>("configs/release_units_income").scenarios;
        var ids = pack.Scenarios.Select(scenario => scenario.Id).ToArray();
        return
        [
            .. Find.Repeated("the country", readiness.Select(factor => factor.countryId), "configs/countries_fatigue_factors.json"),
            .. Find.Missing("the country", pack.Scenarios.SelectMany(scenario => scenario.Players), readiness.Select(factor => factor.countryId), "configs/countries_fatigue_factors.json"),
            .. from factor in readiness where factor.startReadiness is <= 0 or > 100 select $"configs/countries_fatigue_factors.json: country {factor.countryId}, startReadiness is {factor.startReadiness}, expected more than 0 and at most 100",
            .. Find.Differences("the scenario", ids, Array.ConvertAll(ranks, rank => rank.scenarioId), "configs/statistics_ratings.json"),
            .. Find.Differences("the scenario", ids, Array.ConvertAll(released, release => release.scenarioId), "configs/release_units_income.json"),
            .. Find.Differences("the scenario", ids, Array.ConvertAll(incomes, income => income.missionId), "configs/initial_income.json"),
            .. from scenario in pack.Scenarios
               from income in incomes
               where income.missionId == scenario.Id
               from fault in Find.Differences("the country", scenario.Players, Array.ConvertAll(income.missionIncome, row => row.countryId), $"configs/initial_income.json: {scenario.Id}")
               select fault,
        ];
    }
}
