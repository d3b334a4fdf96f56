namespace MapRoom.Playback;

/// <summary>
/// Centres the camera on the user's country. The clip itself is empty: the playback moves the camera and locks the input.
/// </summary>
public class CenterCameraAtUserCountryMovieClip(IBattle battle)
    : BaseMovieClip(delayBeforePlayInSeconds: 0, allowSkip: false, AsynchronousStatus.Always,
        requireUserInput: false, lockUserInput: true, ChooseProvince(battle))
{
    private const int NATIVE_CAPITAL_PROVINCE = 0;
    private const int CAPITAL_PROVINCE_WITH_TROOPS = 1;
    private const int NATIVE_KEY_PROVINCE_WITH_TROOPS = 2;
    private const int KEY_PROVINCE_WITH_TROOPS = 3;
    private const int NATIVE_PROVINCE_WITH_TROOPS = 4;
    private const int PROVINCE_WITH_TROOPS = 5;
    private const int DEFAULT_PROVINCE = 6;

    public override void Play(bool showAnimations, MapViewCameraZoomLevel cameraZoomLevel, MovieClipFinishedDelegate? finishedCallback) =>
        finishedCallback?.Invoke();

    /// <summary>The first kind of province that the user has; of one kind the one that he has had for longest.</summary>
    private static int[]? ChooseProvince(IBattle battle)
    {
        var bestRank = DEFAULT_PROVINCE;
        var best = -1;
        for (var i = battle.userPlayer.provincesTotal - 1; i >= 0 && bestRank != NATIVE_CAPITAL_PROVINCE; i--)
        {
            var provinceId = battle.userPlayer.GetProvinceAt(i);
            var rank = GetRank(battle, provinceId);
            if (rank <= bestRank)
            {
                bestRank = rank;
                best = provinceId;
            }
        }
        return best < 0 ? null : [best];
    }

    private static int GetRank(IBattle battle, int provinceId)
    {
        var isNative = battle.GetProvinceInitialOwnerId(provinceId) == battle.userPlayer.country.id;
        if (isNative && battle.IsProvinceCapital(provinceId))
            return NATIVE_CAPITAL_PROVINCE;
        if (battle.GetProvinceTroops(provinceId) is not { empty: false })
            return DEFAULT_PROVINCE;
        if (battle.IsProvinceCapital(provinceId))
            return CAPITAL_PROVINCE_WITH_TROOPS;
        if (battle.IsProvinceKey(provinceId))
            return isNative ? NATIVE_KEY_PROVINCE_WITH_TROOPS : KEY_PROVINCE_WITH_TROOPS;
        return isNative ? NATIVE_PROVINCE_WITH_TROOPS : PROVINCE_WITH_TROOPS;
    }
}
