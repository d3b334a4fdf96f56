namespace MapRoom.Meta;

public enum SettingsActionType
{
    ChangeMusicVolume = 0,
    ChangeSoundsVolume = 1,
    ChangeDecalsVisibility = 2,
    ChangeLanguage = 3,
    ShowGDRP = 4,
    ShowInfo = 5,
    SocialNetwork = 6,
}
