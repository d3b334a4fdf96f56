namespace MapRoom.Ai;

/// <summary>The idle ships of a player in one sea province; never empty.</summary>
public readonly record struct Flotilla(int provinceId, IReadOnlyList<IPlayerArmyTroopsUnit> idleUnits)
{
    public float strength => idleUnits.GetStrength();
}
