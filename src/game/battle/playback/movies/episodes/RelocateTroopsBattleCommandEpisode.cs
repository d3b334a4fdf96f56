using MapRoom.BattleView;
using MapRoom.Commands;

namespace MapRoom.Playback;

/// <summary>Moved troops, or the winners of an attack.</summary>
public sealed class RelocateTroopsBattleCommandEpisode(
    IProvinceTroopsInfoProvider provinceTroopsInfoProvider,
    IPortsProvider portsProvider,
    IBattleWorldView worldView,
    ITroopsUnits3DModelsBuffer unitsModelsBuffer,
    ISoundsPlayer soundsPlayer)
    : MoveTroopsBattleCommandEpisode(provinceTroopsInfoProvider, portsProvider, worldView, unitsModelsBuffer, soundsPlayer)
{
    /// <summary>The sources show who stayed behind.</summary>
    protected override (IReadOnlyList<TroopsRelocationResult>? relocations, OrderedDictionary<int, IProvinceTroopsInfo> sourceProvincesInfo)
        GetRelocations(IBattleCommandsExecutionResult executionResult)
    {
        var sourceProvincesInfo = new OrderedDictionary<int, IProvinceTroopsInfo>();
        foreach (var relocation in executionResult.relocations ?? [])
            sourceProvincesInfo.TryAdd(relocation.fromProvinceId, provinceTroopsInfoProvider.GetTroopsInfoAt(relocation.fromProvinceId));
        return (executionResult.relocations, sourceProvincesInfo);
    }
}
