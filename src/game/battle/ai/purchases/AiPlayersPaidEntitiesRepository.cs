using MapRoom.Economy;

namespace MapRoom.Ai;

/// <summary>It loads after the offers, since it depends on them through its provider.</summary>
public sealed class AiPlayersPaidEntitiesRepository(
    IAiReinforcementsProvider reinforcementsProvider, IScienceRepository scienceRepository, IRandom random)
    : AsyncDataInitializer<IAssetsContainer, IBattleConfig>, IAiPlayersPaidEntitiesRepository
{
    private readonly Dictionary<int, IAiPaidEntity[]> _entities = [];

    public event ReinforcementsPaidDelegate? OnReinforcementsPaid;

    public int GetTotalEntitiesFor(int playerCountryId) => _entities.GetValueOrDefault(playerCountryId)?.Length ?? 0;

    public IAiPaidEntity GetEntityFor(int playerCountryId, int entityIndex) => _entities[playerCountryId][entityIndex];

    public override IEnumerator LoadData(IAssetsContainer assetsContainer, IBattleConfig battleConfig)
    {
        var asset = assetsContainer.LoadAssetAsync<AiPlayersPaidEntitiesParameters>("configs/ai_paid_entities");
        yield return asset;
        var scenario = asset.Demand().scenarios.FirstOrDefault(scenario => scenario.scenarioId == battleConfig.selectedScenarioId);
        foreach (var country in scenario?.countries ?? [])
            _entities.Add(country.countryId, ToPaidEntities(country.entities, country.countryId));
    }

    private IAiPaidEntity[] ToPaidEntities(string[] configs, int playerCountryId) =>
        Array.ConvertAll(configs, config => ToPaidEntity(config, playerCountryId));

    private IAiPaidEntity ToPaidEntity(string config, int playerCountryId) => config switch
    {
        ['R', ':', .. var offer] => new ReinforcementsPaidEntity(
            reinforcementsProvider.GetReinforcementsBy(offer, playerCountryId), reinforcementsProvider, AnnouncePayment),
        ['S', ':', .. var tree] => new SciencePaidEntity(Enum.Parse<ScienceTreeType>(tree), scienceRepository),
        [_, .. var members, _] => new CompositePaidEntity(ToPaidEntities(members.Split(','), playerCountryId), random),
        _ => throw new FormatException($"The shopping list of country {playerCountryId} has an entry that begins neither with R: nor S:."),
    };

    private void AnnouncePayment(string reinforcementsId, int countryId) => OnReinforcementsPaid?.Invoke(reinforcementsId, countryId);
}
