using MapRoom.BattleView;
using MapRoom.Commands;

namespace MapRoom.Playback;

/// <summary>Beaten troops that leave.</summary>
public sealed class RetreatTroopsBattleCommandEpisode(
    IProvinceTroopsInfoProvider provinceTroopsInfoProvider,
    IPortsProvider portsProvider,
    IBattleWorldView worldView,
    ITroopsUnits3DModelsBuffer unitsModelsBuffer,
    ISoundsPlayer soundsPlayer)
    : MoveTroopsBattleCommandEpisode(provinceTroopsInfoProvider, portsProvider, worldView, unitsModelsBuffer, soundsPlayer)
{
    /// <summary>The sources show the fallen, who stay behind until their death is shown.</summary>
    protected override (IReadOnlyList<TroopsRelocationResult>? relocations, OrderedDictionary<int, IProvinceTroopsInfo> sourceProvincesInfo)
        GetRelocations(IBattleCommandsExecutionResult executionResult)
    {
        var sourceProvincesInfo = new OrderedDictionary<int, IProvinceTroopsInfo>();
        if (executionResult.combat is not { } combat)
            return (null, sourceProvincesInfo);
        var retreats = combat.retreats ?? combat.landingTroopsRetreat;
        foreach (var retreat in retreats ?? [])
            if (!sourceProvincesInfo.ContainsKey(retreat.fromProvinceId))
                sourceProvincesInfo.Add(retreat.fromProvinceId, CreateInfoOfFallen(retreat, combat.killedUnits));
        return (retreats, sourceProvincesInfo);
    }

    private RetreatProvinceTroopsInfo CreateInfoOfFallen(TroopsRelocationResult retreat, IReadOnlyList<KilledUnit> killedUnits) => new(
        provinceTroopsInfoProvider.GetTroopsInfoAt(retreat.toProvinceId),
        [.. killedUnits.Where(unit => unit.provinceId == retreat.fromProvinceId).Select(unit => unit.unitType)]);
}
