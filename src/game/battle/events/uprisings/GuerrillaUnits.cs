namespace MapRoom.Events;

internal static class GuerrillaUnits
{
    /// <summary>Types that the game does not have are left out.</summary>
    public static IPlayerArmyTroopsUnit[] CreateGuerrillas(this ITroopsUnitsFactory factory, IEnumerable<TroopsUnitType> types) =>
        types.Select(type => factory.CreateUnit(type, factory.guerrillaCountryId, forUserPlayer: false))
            .OfType<IPlayerArmyTroopsUnit>().ToArray();
}
