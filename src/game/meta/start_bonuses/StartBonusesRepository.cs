namespace MapRoom.Meta;

public sealed class StartBonusesRepository
    : AsyncDataInitializer<IAssetsContainer, IInterpreter, IUnitsLocalizator>, IStartBonusesRepository
{
    private readonly Dictionary<string, List<StartBonusesPack>> _startBonuses = [];

    public override IEnumerator LoadData(IAssetsContainer param1, IInterpreter param2, IUnitsLocalizator param3)
    {
        var config = param1.LoadAssetAsync<StartBonusesConfig>("configs/start_bonuses");
        yield return config;
        var startBonusesIconsAsset = param1.LoadAssetAsync<Sprite[]>("graphics/atlas/start_bonuses");
        yield return startBonusesIconsAsset;
        var unitsIconsAsset = param1.LoadAssetAsync<Sprite[]>("graphics/atlas/units_icons");
        yield return unitsIconsAsset;
        var icons = new StartBonusesIcons(startBonusesIconsAsset.obj, unitsIconsAsset.obj);
        foreach (var scenario in config.Demand().scenariosStartBonuses)
            _startBonuses.Add(scenario.scenarioId, CreatePacks(scenario.startBonuses, icons, param2, param3));
    }

    public int GetMaxAvailableBonusesGroupIndex(string scenarioId, int userLevel) =>
        PacksOf(scenarioId).FindLastIndex(pack => pack.level <= userLevel);

    public IReadOnlyList<IStartBonus> GetStartBonusesAt(string scenarioId, int page)
    {
        var packs = PacksOf(scenarioId);
        return page >= 0 && page < packs.Count ? packs[page].bonuses : [];
    }

    private List<StartBonusesPack> PacksOf(string scenarioId) => _startBonuses.GetValueOrDefault(scenarioId) ?? [];

    private static List<StartBonusesPack> CreatePacks(
        StartBonusParameters[] bonuses, StartBonusesIcons icons, IInterpreter interpreter, IUnitsLocalizator unitsLocalizator)
    {
        var packs = new List<StartBonusesPack>();
        foreach (var bonus in bonuses)
        {
            var pack = packs.Find(pack => pack.level == bonus.level);
            if (pack == null)
                packs.Add(pack = new StartBonusesPack(bonus.level));
            pack.Add(bonus.type is StartBonusType.AdditionalUnits or StartBonusType.LevelUpUnits
                ? new UnitsStartBonus(bonus, icons, interpreter, unitsLocalizator)
                : new EconomyStartBonus(bonus, icons, interpreter));
        }
        return packs;
    }
}
