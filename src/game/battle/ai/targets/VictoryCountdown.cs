using MapRoom.Missions;

namespace MapRoom.Ai;

/// <summary>
/// Tells where the user only has to wait to win his mission, so that his enemies don't look on while the last turns run out.
/// </summary>
public sealed class VictoryCountdown(IBattleConfig battleConfig, IBattle battle)
{
    private readonly List<int[]> _provincesToHold =
        [.. GetProvincesToHold(battleConfig.task.victoryGoal).Where(goal => goal.isVictoryСonditions).Select(goal => goal.provincesIds)];

    /// <summary>The count starts anew when he loses one of the provinces.</summary>
    public bool IsBrokenBy(int lostProvinceId) => _provincesToHold.Exists(
        provinces => provinces.Contains(lostProvinceId) && Array.TrueForAll(provinces, battle.IsUserProvince));

    private static IEnumerable<OccupyProvincesParameters> GetProvincesToHold(ITaskInfo goal) => goal switch
    {
        ITaskInfo<IReadOnlyList<ITaskInfo>> group => group.parameters.SelectMany(GetProvincesToHold),
        ITaskInfo<OccupyProvincesParameters> leaf => [leaf.parameters],
        _ => [],
    };
}
