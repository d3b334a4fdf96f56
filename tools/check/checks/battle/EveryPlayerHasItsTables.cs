namespace MapRoom.ContentCheck;

/// <summary>Does each country of each scenario have its readiness, its first income and a place in the ratings?</summary>
public sealed class EveryPlayerHasItsTables : IContentCheck
{
    private const string Readiness = "configs/countries_fatigue_factors", Incomes = "configs/initial_income";
    private const string Ratings = "configs/statistics_ratings", Released = "configs/release_units_income";

    public void Run(Pack pack, Faults faults)
    {
        CheckReadiness(pack, faults.In(Readiness));
        var incomes = pack.Get<MissionsInitialIncomeParameters>(Incomes).scenarios;
        faults.In(Incomes).Exactly("scenario", incomes.Select(row => row.missionId), pack.ScenarioIds);
        foreach (var scenario in pack.Scenarios)
            foreach (var row in incomes.Where(row => row.missionId == scenario.Id))
                faults.In(Incomes).At(scenario.Id)
                    .Exactly("country", row.missionIncome.Select(income => income.countryId), scenario.Players);
        var ranks = pack.Get<StatisticsRatingsSettings>(Ratings).minRankSettings;
        faults.In(Ratings).Exactly("scenario", ranks.Select(rank => rank.scenarioId), pack.ScenarioIds);
        var released = pack.Get<UnitsReleaseParameters>(Released).scenarios;
        faults.In(Released).Exactly("scenario", released.Select(row => row.scenarioId), pack.ScenarioIds);
    }

    private static void CheckReadiness(Pack pack, Faults faults)
    {
        var factors = pack.Get<CountriesFatigueSettings>(Readiness).factors;
        var countries = factors.Select(factor => factor.countryId).ToArray();
        faults.Once("country", countries);
        faults.Complete("country", countries, pack.Scenarios.SelectMany(scenario => scenario.Players));
        foreach (var factor in factors)
            faults.At($"country {factor.countryId}").Expect(factor.startReadiness is > 0 and <= 100,
                "startReadiness must be more than 0 and at most 100");
    }
}
