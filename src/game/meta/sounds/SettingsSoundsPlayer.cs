namespace MapRoom.Meta;

public sealed class SettingsSoundsPlayer : BaseObject
{
    public SettingsSoundsPlayer(ISoundsPlayer soundsPlayer, ISettingsController settings)
    {
        settings.OnClickSettingsButton += () => soundsPlayer.PlaySound("meta_settings_click");
        settings.OnClickButton += () => soundsPlayer.PlaySound("setting_click");
        settings.OnOpenSound += () => soundsPlayer.PlaySound("open_settings_click");
    }
}
