namespace MapRoom.Commands;

/// <summary>The fighters of one province, which meet air strikes around it. The first of them decides for all how far they fly.</summary>
public sealed record AirPatrol(int provinceId, List<IPlayerArmyTroopsUnit> fighters)
{
    public float range => fighters[0].range;

    /// <summary>Null without fighters.</summary>
    public static AirPatrol? FindAt(int provinceId, IPlayerArmyTroops? troops)
    {
        var fighters = new List<IPlayerArmyTroopsUnit>();
        if (troops != null)
            foreach (var unit in troops.Units(TroopsBranch.Air))
                if (unit.type == TroopsUnitType.Fighter)
                    fighters.Add(unit);
        return fighters.Count > 0 ? new AirPatrol(provinceId, fighters) : null;
    }

    public static List<AirPatrol> FindAll(IPlayerArmy army)
    {
        var patrols = new List<AirPatrol>();
        foreach (var provinceId in army.troopsProvinces)
            if (FindAt(provinceId, army.GetTroopsAt(provinceId)) is { } patrol)
                patrols.Add(patrol);
        return patrols;
    }

    public bool Reaches(int targetProvinceId, IBattle battle) => battle.GetWorldDistanceBetween(targetProvinceId, provinceId) <= range;
}
