namespace MapRoom.ContentCheck;

/// <summary>Is there a picture for each kind of start bonus, unit and level?</summary>
public sealed class StartBonusesHaveIcons : IContentCheck
{
    private const string Bonuses = "graphics/atlas/start_bonuses", Units = "graphics/atlas/units_icons";
    private static readonly TroopsUnitType[] Infantry = [TroopsUnitType.Infantry, TroopsUnitType.EliteInfantry];

    public void Run(Pack pack, Faults faults)
    {
        var levels = pack.Get<UnitsParameters>("configs/units").unitLevelsStrengthMods.Length;
        var research = StartBonusesHaveKnownEffects.Trees.Select(tree => $"bonus_sciencetechnology_{tree.ToLowerInvariant()}");
        string[] bonuses = ["bonus_diplomacypoints", "bonus_resources", .. research, .. NamesOf(Infantry, '_', levels)];
        faults.In(Bonuses).Complete("sprite", pack.Sprites(Bonuses), bonuses);
        faults.In(Units).Complete("sprite", pack.Sprites(Units), NamesOf(Enum.GetValues<TroopsUnitType>().Except(Infantry), '-', levels));
    }

    private static IEnumerable<string> NamesOf(IEnumerable<TroopsUnitType> types, char separator, int levels) =>
        from set in Enum.GetValues<TroopsSetType>()
        where set != TroopsSetType.None
        from type in types
        from level in Enumerable.Range(1, levels)
        select $"{set}{separator}{type}_level{level}".ToLowerInvariant();
}
