using MapRoom.BattleView;
using MapRoom.Commands;

namespace MapRoom.Playback;

/// <summary>The winner marches in.</summary>
public sealed class OccupyProvinceBattleCommandMovieEpisode(
    IReadOnlyList<IMapProvinceElementsRenderer> provinceElementsRenderers,
    IBattle battle) : ProvinceOwnerChangedBattleCommandMovieEpisode(provinceElementsRenderers, battle)
{
    protected override IReadOnlyList<int>? GetProvincesWithNewOwner(IBattleCommandsExecutionResult executionResult, IBattle battle) =>
        FindOccupiedProvince(executionResult.relocations);
}
