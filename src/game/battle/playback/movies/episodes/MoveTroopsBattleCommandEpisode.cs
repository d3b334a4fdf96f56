using MapRoom.BattleView;
using MapRoom.Commands;

namespace MapRoom.Playback;

/// <summary>Base of the episodes in which units go from one province to another.</summary>
public abstract class MoveTroopsBattleCommandEpisode(
    IProvinceTroopsInfoProvider provinceTroopsInfoProvider,
    IPortsProvider portsProvider,
    IBattleWorldView worldView,
    ITroopsUnits3DModelsBuffer unitsModelsBuffer,
    ISoundsPlayer soundsPlayer) : BaseObject, IBattleCommandMovieEpisode
{
    protected IProvinceTroopsInfoProvider provinceTroopsInfoProvider { get; } = provinceTroopsInfoProvider;

    public virtual IReadOnlyList<IMovieClip> GetEpisodeMovieClip(IBattleCommandsExecutionResult executionResult)
    {
        var (relocations, sourceProvincesInfo) = GetRelocations(executionResult);
        if (relocations == null)
            return [];
        var animations = relocations.Select(CreateAnimation).ToArray();
        var destinationProvincesInfo = new OrderedDictionary<int, IProvinceTroopsInfo>();
        foreach (var relocation in relocations)
            destinationProvincesInfo.TryAdd(relocation.toProvinceId, provinceTroopsInfoProvider.GetTroopsInfoAt(relocation.toProvinceId));
        var combatType = executionResult.combat?.combatType ?? BattleCommandType.Relocate;
        return [new MoveTroopsMovieClip(sourceProvincesInfo, destinationProvincesInfo, animations, combatType, worldView, unitsModelsBuffer,
            soundsPlayer)];
    }

    /// <summary>The moves, or null, and what their source provinces show when the moves begin.</summary>
    protected abstract (IReadOnlyList<TroopsRelocationResult>? relocations, OrderedDictionary<int, IProvinceTroopsInfo> sourceProvincesInfo)
        GetRelocations(IBattleCommandsExecutionResult executionResult);

    private RelocationAnimation CreateAnimation(TroopsRelocationResult relocation)
    {
        var types = relocation.relocatedTypes;
        var unitType = ProvinceTroopsInfo.GetUnitTypeForViews(types.Count, index => types[index].type);
        var unitLevel = types.FirstOrDefault(unit => unit.type == unitType).level;
        var troopsSet = provinceTroopsInfoProvider.GetTroopsInfoAt(relocation.toProvinceId).troopsType;
        return new RelocationAnimation(IsInstant(relocation), relocation.fromProvinceId, relocation.toProvinceId, unitType, troopsSet,
            unitLevel);
    }

    /// <summary>Moves from outside the map or along a sea route are not animated.</summary>
    private bool IsInstant(TroopsRelocationResult relocation) =>
        relocation.fromProvinceId < 0 || portsProvider.GetNeighbourPortsFor(relocation.fromProvinceId).Contains(relocation.toProvinceId);
}
