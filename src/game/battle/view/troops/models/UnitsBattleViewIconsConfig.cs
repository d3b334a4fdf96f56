namespace MapRoom.BattleView;

/// <summary>The asset "models/units": which figure stands for a unit type of a troops set, and how each type behaves.</summary>
public sealed record UnitsBattleViewIconsConfig(
    Dictionary<TroopsUnitType, TroopsUnitViewSettings> types,
    Dictionary<TroopsSetType, Dictionary<TroopsUnitType, string[]>> sets,
    FlightSettings flight);
