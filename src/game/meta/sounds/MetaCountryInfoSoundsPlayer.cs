namespace MapRoom.Meta;

public sealed class MetaCountryInfoSoundsPlayer : BaseObject
{
    public MetaCountryInfoSoundsPlayer(ISoundsPlayer soundsPlayer, ICountryInfoController countryInfo) =>
        countryInfo.OnKeyFeatureClick += () => soundsPlayer.PlaySound("key_feature_click");
}
