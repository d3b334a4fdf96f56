namespace MapRoom.Meta;

/// <summary>The pictures of start bonuses by their names in two atlases. A missing one is left out.</summary>
public sealed class StartBonusesIcons(Sprite[]? bonuses, Sprite[]? units)
{
    public Sprite? FindBonus(string name) => Find(bonuses, name);

    public Sprite? FindUnit(TroopsSetType set, TroopsUnitType type, int level)
    {
        var isInfantry = type is TroopsUnitType.Infantry or TroopsUnitType.EliteInfantry;
        var (setName, typeName) = (set.ToString().ToLowerInvariant(), type.ToString().ToLowerInvariant());
        return isInfantry ? Find(bonuses, $"{setName}_{typeName}_level{level}") : Find(units, $"{setName}-{typeName}_level{level}");
    }

    private static Sprite? Find(Sprite[]? atlas, string name) => Array.Find(atlas ?? [], sprite => sprite.name == name);
}
