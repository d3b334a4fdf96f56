using MapRoom.BattleView;
using MapRoom.Commands;

namespace MapRoom.Playback;

/// <summary>Base of the episodes in which provinces take their new owner's colours.</summary>
public abstract class ProvinceOwnerChangedBattleCommandMovieEpisode(
    IReadOnlyList<IMapProvinceElementsRenderer> provinceElementsRenderers,
    IBattle battle) : BaseObject, IBattleCommandMovieEpisode
{
    public virtual IReadOnlyList<IMovieClip> GetEpisodeMovieClip(IBattleCommandsExecutionResult executionResult) =>
    [
        .. (GetProvincesWithNewOwner(executionResult, battle) ?? [])
            .Select(provinceId => new ProvinceOwnerChangedMovieClip(provinceId, battle, provinceElementsRenderers)),
    ];

    protected abstract IReadOnlyList<int>? GetProvincesWithNewOwner(IBattleCommandsExecutionResult executionResult, IBattle battle);

    /// <summary>The first province that a move took from another owner.</summary>
    protected static IReadOnlyList<int>? FindOccupiedProvince(IReadOnlyList<TroopsRelocationResult>? relocations) =>
        relocations?.FirstOrDefault(relocation => relocation.toProvinceOccupied) is { } occupation ? [occupation.toProvinceId] : null;
}
