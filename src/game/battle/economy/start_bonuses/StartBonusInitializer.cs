using MapRoom.Meta;

namespace MapRoom.Economy;

/// <summary>Applies the start bonus that was chosen in the menus, unless a stored battle already holds what it gave.</summary>
public sealed class StartBonusInitializer(IBattleProgressStorage storage, IStartTutorial startTutorial)
    : AsyncDataInitializer<IBattleConfig, IAssetsContainer, ServiceContainer>
{
    private const int NoBonus = -1;

    private bool isResumed => startTutorial.completed && storage.GetProgress() != null;

    public override IEnumerator LoadData(IBattleConfig battleConfig, IAssetsContainer assetsContainer, ServiceContainer services)
    {
        if (battleConfig.startBonusIndex == NoBonus || isResumed)
            yield break;
        var catalogue = assetsContainer.LoadAssetAsync<StartBonusesConfig>("configs/start_bonuses");
        yield return catalogue;
        var scenario =
            Array.Find(catalogue.Demand().scenariosStartBonuses, scenario => scenario.scenarioId == battleConfig.selectedScenarioId);
        var chosen = Array.Find(scenario?.startBonuses ?? [], bonus => bonus.index == battleConfig.startBonusIndex);
        if (chosen != null)
            yield return CreateStartBonus(chosen, services).Apply(chosen.parameters);
    }

    private static IBattleStartBonus CreateStartBonus(StartBonusParameters bonus, ServiceContainer services) => bonus.type switch
    {
        StartBonusType.AdditionalUnits => services.Create<AdditionalUnitsStartBonus>(),
        StartBonusType.LevelUpUnits => services.Create<LevelUpStartBonus>(),
        StartBonusType.ScienceTechnology => services.Create<ScienceTechnologyStartBonus>(),
        StartBonusType.DiplomacyPoints => services.Create<AdditionalDiplomacyPointsStartBonus>(),
        StartBonusType.Resources => services.Create<AdditionalResourcesStartBonus>(),
        _ => throw new InvalidDataException($"Unknown type of the start bonus: {bonus.type}"),
    };
}
