namespace MapRoom.Missions;

public sealed class UserLeaderPortrait : AsyncDataInitializer<IAssetsContainer>, IUserLeaderPortrait
{
    public Sprite? leaderAvatar { get; private set; }

    public Sprite? leaderLevelFrame { get; private set; }

    public Sprite? leaderLevelReward { get; private set; }

    public string leaderNameLocalizationId => "common/ID_MY_LEADER";

    public override IEnumerator LoadData(IAssetsContainer assetsContainer)
    {
        yield return Load(assetsContainer, "graphics/atlas/leaders/general", atlas => leaderAvatar = atlas.FindSprite("general"));
        yield return Load(assetsContainer, "graphics/atlas/leaders/frame_gold", atlas => leaderLevelFrame = atlas.FindSprite("frame_gold"));
        yield return Load(assetsContainer, "graphics/atlas/leaders/rewards", atlas => leaderLevelReward = atlas.FindSprite("medal"));
    }

    private static IEnumerator Load(IAssetsContainer assetsContainer, string address, Action<Sprite[]?> keep)
    {
        var atlas = assetsContainer.LoadAssetAsync<Sprite[]>(address);
        yield return atlas;
        keep(atlas.Demand());
    }
}
