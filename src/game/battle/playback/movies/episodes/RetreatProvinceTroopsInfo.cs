namespace MapRoom.Playback;

/// <summary>The fallen units of a province that the others have left, under the colours of those who left.</summary>
internal sealed class RetreatProvinceTroopsInfo(IProvinceTroopsInfo retreatedTroops, IReadOnlyList<TroopsUnitType> killedTypes)
    : BaseObject, IProvinceTroopsInfo
{
    public TroopsSetType troopsType { get; } = retreatedTroops.troopsType;
    public TroopsUnitState troopsState => TroopsUnitState.Idle;

    public TroopsUnitType unitType { get; } = killedTypes.Count == 0
        ? TroopsUnitType.Infantry
        : ProvinceTroopsInfo.GetUnitTypeForViews(killedTypes.Count, index => killedTypes[index]);

    public int level => 1;
    public Sprite? flag { get; } = retreatedTroops.flag;
    public int os => 0;
    public float osFraction => 0;
    public int unitsAbsoluteAmount { get; } = killedTypes.Count;
    public bool showTroopsStrength => false;
    public bool unitsLocked => false;
    public bool provinceHasAirTroops { get; } = killedTypes.Any(type => type is TroopsUnitType.Bomber or TroopsUnitType.Fighter);
}
