namespace MapRoom.Playback;

public sealed class BattleCountryInfoSoundsPlayer : BaseObject
{
    public BattleCountryInfoSoundsPlayer(ISoundsPlayer soundsPlayer, IFullCountryInfoController countryInfo) =>
        countryInfo.OnKeyFeatureClick += () => soundsPlayer.PlaySound("key_feature_click");
}
