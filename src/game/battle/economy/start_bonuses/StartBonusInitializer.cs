using MapRoom.Meta;

namespace MapRoom.Economy;

/// <summary>Applies the start bonus that was chosen in the menus.</summary>
public sealed class StartBonusInitializer : AsyncDataInitializer<IBattleConfig, IAssetsContainer, ServiceContainer>
{
    private const int NoBonus = -1;

    public override IEnumerator LoadData(IBattleConfig param1, IAssetsContainer param2, ServiceContainer param3)
    {
        if (param1.startBonusIndex == NoBonus)
            yield break;
        var catalogue = param2.LoadAssetAsync<StartBonusesConfig>("configs/start_bonuses");
        yield return catalogue;
        var scenario = Array.Find(catalogue.Demand().scenariosStartBonuses, scenario => scenario.scenarioId == param1.selectedScenarioId);
        var chosen = Array.Find(scenario?.startBonuses ?? [], bonus => bonus.index == param1.startBonusIndex);
        if (chosen != null)
            yield return CreateStartBonus(chosen, param3).Apply(chosen.parameters);
    }

    private static IBattleStartBonus CreateStartBonus(StartBonusParameters bonus, ServiceContainer services) => bonus.type switch
    {
        StartBonusType.AdditionalUnits => services.Create<AdditionalUnitsStartBonus>(),
        StartBonusType.Resources => services.Create<AdditionalResourcesStartBonus>(),
        _ => throw new InvalidDataException($"Unknown type of the start bonus: {bonus.type}"),
    };
}
