namespace MapRoom.Meta;

public sealed class CountriesUnlockerSoundsPlayer : BaseObject
{
    public CountriesUnlockerSoundsPlayer(ISoundsPlayer soundsPlayer, ICountriesUnlocker unlocker)
    {
        unlocker.OnClickCountriesUnlockButton += () => soundsPlayer.PlaySound("meta_bottom_click");
        unlocker.OnMapClickButton += () => soundsPlayer.PlaySound("map_click");
        unlocker.OnCountryClickButton += () => soundsPlayer.PlaySound("country_click");
        unlocker.OnOpenSound += () => soundsPlayer.PlaySound("open_countries_unlock");
        unlocker.OnCountyUnlockSound += () => soundsPlayer.PlaySound("unlock_country");
    }
}
