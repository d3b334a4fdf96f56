using MapRoom.Economy;
using MapRoom.World;

namespace MapRoom.ContentCheck;

/// <summary>Is there a picture for each kind of start bonus, unit and level?</summary>
public sealed class StartBonusesHaveIcons : IQuestion
{
    private static readonly TroopsUnitType[] Infantry = [TroopsUnitType.Infantry, TroopsUnitType.EliteInfantry];

    public IEnumerable<string> FindFaults(Pack pack)
    {
        var levels = Enumerable.Range(1, pack.Get<UnitsParameters>("configs/units").unitLevelsStrengthMods.Length).ToArray();
        IEnumerable<string> Names(IEnumerable<TroopsUnitType> types, char separator) =>
            from set in Enum.GetValues<TroopsSetType>()
            where set != TroopsSetType.None
            from type in types
            from level in levels
            select $"{set}{separator}{type}_level{level}".ToLowerInvariant();
        var trees = Enum.GetNames<ScienceTreeType>().Concat(["Military", "NonMilitary"]).Select(tree => $"bonus_sciencetechnology_{tree.ToLowerInvariant()}");
        return Find.Missing("the sprite", [.. Names(Infantry, '_'), .. trees, "bonus_diplomacypoints", "bonus_resources"], pack.Sprites("graphics/atlas/start_bonuses"), "graphics/atlas/start_bonuses.json")
            .Concat(Find.Missing("the sprite", Names(Enum.GetValues<TroopsUnitType>().Except(Infantry), '-'), pack.Sprites("graphics/atlas/units_icons"), "graphics/atlas/units_icons.json"));
    }
}
