using MapRoom.BattleView;
using MapRoom.Commands;

namespace MapRoom.Playback;

/// <summary>A sea zone that the last ship has left belongs to nobody.</summary>
public sealed class MakeWaterProvinceNeutralBattleCommandMovieEpisode(
    IReadOnlyList<IMapProvinceElementsRenderer> provinceElementsRenderers,
    IBattle battle) : ProvinceOwnerChangedBattleCommandMovieEpisode(provinceElementsRenderers, battle)
{
    protected override IReadOnlyList<int> GetProvincesWithNewOwner(IBattleCommandsExecutionResult executionResult, IBattle battle) =>
        [.. executionResult.commandsSourceProvinces.Prepend(executionResult.commandDestinationProvince)
            .Where(battle.IsNeutralWaterProvince)];
}
