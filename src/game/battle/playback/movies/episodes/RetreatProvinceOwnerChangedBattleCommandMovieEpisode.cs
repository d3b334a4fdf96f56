using MapRoom.BattleView;
using MapRoom.Commands;

namespace MapRoom.Playback;

/// <summary>Retreating troops may take a province that belonged to somebody else.</summary>
public sealed class RetreatProvinceOwnerChangedBattleCommandMovieEpisode(
    IReadOnlyList<IMapProvinceElementsRenderer> provinceElementsRenderers,
    IBattle battle) : ProvinceOwnerChangedBattleCommandMovieEpisode(provinceElementsRenderers, battle)
{
    protected override IReadOnlyList<int>? GetProvincesWithNewOwner(IBattleCommandsExecutionResult executionResult, IBattle battle) =>
        FindOccupiedProvince(executionResult.combat?.retreats) ?? FindOccupiedProvince(executionResult.combat?.landingTroopsRetreat);
}
