/*
 * Builds the research of each player's country when a battle loads, hands it out by country id,
 * advances it and stores it in the saved battle. LoadData finds the trees for the army's set and
 * the changes for the scenario and country, and ScienceTreeBuilder makes each tree from them. A
 * save holds progress and no descriptions, so restoring works on the countries and trees that
 * LoadData has already built.
 */
namespace MapRoom.Economy;

public sealed class ScienceRepository(
    IScienceTechnologiesFactory scienceTechnologiesFactory, IScienceBonusesRepository scienceBonusesRepository)
    : AsyncDataInitializer<IAssetsContainer, IPlayersRepository, IBattleConfig>, IScienceRepository, IBattleProgressChunk
{
    private readonly OrderedDictionary<int, ICountryScience> _countriesScience = [];
    private Sprite[] _icons = [];

    public string progressChunkId => "science";

    public ICountryScience GetScienceFor(int countryId) =>
        _countriesScience.GetValueOrDefault(countryId) ?? throw new InvalidDataException($"Country {countryId} has no research");

    public void IncreaseScienceProgress()
    {
        foreach (var (_, science) in _countriesScience)
            science.IncreaseProgress();
    }

    public override IEnumerator LoadData(IAssetsContainer assetsContainer, IPlayersRepository playersRepository, IBattleConfig battleConfig)
    {
        var config = assetsContainer.LoadAssetAsync<ScienceConfig>("configs/science");
        var custom = assetsContainer.LoadAssetAsync<ScienceCustomConfig>("configs/science_custom");
        var icons = assetsContainer.LoadAssetAsync<Sprite[]>("graphics/atlas/science");
        // All three loads are started before the first wait, so that none has to wait for another
        // to begin. The results are demanded only after the waits.
        yield return config;
        yield return custom;
        yield return icons;
        // Must be set before the loop, because FindIcon searches these sprites while the trees are
        // being built.
        _icons = icons.Demand();
        foreach (var player in playersRepository.All())
        {
            var changes = custom.Demand().GetTreesCustomization(battleConfig.selectedScenarioId, player.country.id);
            // The country id is the key, so a second player with the same country would make Add
            // throw.
            _countriesScience.Add(player.country.id, CreateScience(player.country, FindUnion(config.Demand(), player.army.set), changes));
        }
    }

    public byte[] GetInternalProgressChunkState() => SavedState.Write(writer =>
    {
        writer.Write(_countriesScience.Count);
        foreach (var (countryId, science) in _countriesScience)
        {
            writer.Write(countryId);
            science.SaveInternalStateTo(writer);
        }
    });

    public void RestoreInternalProgressChunkStateFrom(byte[] save)
    {
        using var reader = SavedState.Read(save);
        // A country takes at least its id and its count of trees, two integers or 8 bytes. An id
        // that has no research makes GetScienceFor throw.
        for (var countries = reader.ReadCount(2 * sizeof(int)); countries > 0; countries--)
            GetScienceFor(reader.ReadInt32()).RestoreInternalStateFrom(reader);
    }

    private static ScienceUnionParameters FindUnion(ScienceConfig config, TroopsSetType set) =>
        Array.Find(config.unions, union => union.union == set) ?? throw new InvalidDataException($"configs/science has no union {set}");

    private CountryScience CreateScience(ICountry country, ScienceUnionParameters union, ScienceTreeCustomization[] changes)
    {
        var bonuses = scienceBonusesRepository.GetProviderForCountry(country.id)!;
        var science = new CountryScience(country, bonuses);
        foreach (var tree in union.trees)
        {
            // A tree without changes gets empty lists: nothing is known from the start, nothing
            // ends the tree and additional technologies stay out.
            var customization = Array.Find(changes, change => change.treeType == tree.type) ?? new(tree.type, [], [], []);
            science.AddTree(tree.type, LoadScienceTree(tree, customization, country.id, bonuses));
        }
        return science;
    }

    private ScienceTree LoadScienceTree(
        ScienceTreeParameters tree, ScienceTreeCustomization customization, int countryId, IScienceBonusesProvider bonuses)
    {
        // The two local functions capture the country, the bonuses and the icons, so the builder
        // deals only with the shape of the tree.
        return new ScienceTreeBuilder(tree, customization, CreateLogic, CreateInfo).Build();

        // A technology listed in startingTechs is unlocked by the factory on creation, so its
        // effect is applied while the tree is still being built.
        IScienceTechnology CreateLogic(TechnologyParameters tech) => scienceTechnologiesFactory.CreateTechnology(
            new BaseTechnologyParameters(tech.type, tech.parameters, customization.startingTechs.Contains(tech.index), countryId));

        IScienceTechnologyInfo CreateInfo(TechnologyParameters tech, IScienceTechnology? logic) =>
            new ScienceTechnologyInfo(tech, tree.type, logic, FindIcon(tree.type, tech), bonuses);
    }

    /// <summary>
    /// The whole name is put in lower case, whatever the case of its parts: a Fleet technology with
    /// the icon name "Hull" looks for "science_icons-fleet-hull".
    /// </summary>
    private Sprite? FindIcon(ScienceTreeType tree, TechnologyParameters tech) =>
        _icons.FindSprite($"science_icons-{tree}-{tech.iconName}".ToLowerInvariant());
}
