namespace MapRoom.Meta;

/// <summary>The pictures of start bonuses by their names in two atlases. A missing one is left out.</summary>
public sealed class StartBonusesIcons(Sprite[]? bonuses, Sprite[]? units)
{
    public Sprite? FindBonus(string name) => bonuses.FindSprite(name);

    public Sprite? FindUnit(TroopsSetType set, TroopsUnitType type, int level)
    {
        var isInfantry = type is TroopsUnitType.Infantry or TroopsUnitType.EliteInfantry;
        var setName = set.ToString().ToLowerInvariant();
        var typeName = type.ToString().ToLowerInvariant();
        return isInfantry
            ? bonuses.FindSprite($"{setName}_{typeName}_level{level}")
            : units.FindSprite($"{setName}-{typeName}_level{level}");
    }
}
