namespace MapRoom.Missions;

/// <summary>
/// Tells when the user only has to wait to win his mission, so that his enemies don't look on while the last turns run out.
/// </summary>
public sealed class VictoryCountdown(IBattleConfig battleConfig, IBattle battle)
{
    private readonly List<int[]> _provincesToHold = [.. battleConfig.task.victoryGoal.GetProvincesToHold()];

    public bool isRunning => _provincesToHold.Exists(IsHeld);

    /// <summary>The count starts anew when he loses one of the provinces.</summary>
    public bool IsBrokenBy(int lostProvinceId) =>
        _provincesToHold.Exists(provinces => provinces.Contains(lostProvinceId) && IsHeld(provinces));

    private bool IsHeld(int[] provinces) => Array.TrueForAll(provinces, battle.IsUserProvince);
}
