using Myra.Graphics2D.UI;

namespace MapRoom.Meta;

public sealed class SettingsWidget : GuiWidget, ISettingsView
{
    private Switch music = null!, sounds = null!, decals = null!;
    private TextLabel musicState = null!, soundsState = null!, decalsState = null!, languageName = null!;
    private SocialNetworkItem socialNetworkItem = null!;
    private UserIdItem userIdItem = null!;
    private Panel decalsSettingsGroup = null!;
    private Plate language = null!, info = null!, privacy = null!;

    public event SettingsButtonClickDelegate? OnSettingsButtonClick;

    public void Show() => Open();

    public void FillWith(SettingsInfo info)
    {
        music.Show(info.isMusicOn, musicState);
        sounds.Show(info.isSoundsOn, soundsState);
        decalsSettingsGroup.Visible = info.decalsVisibilitySwitchAvailable;
        decals.Show(info.areDecalsOn, decalsState);
        languageName.Term = $"common/ID_{info.currentLanguage.ToUpperInvariant()}_LANGUAGE_NAME";
        socialNetworkItem.FillWith(info.socialNetworkId, info.userSocialNetworkName);
        userIdItem.SetUserId(info.userProfileId);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Bind(music, SettingsActionType.ChangeMusicVolume);
        Bind(sounds, SettingsActionType.ChangeSoundsVolume);
        Bind(decals, SettingsActionType.ChangeDecalsVisibility);
        Bind(socialNetworkItem.connectButton, SettingsActionType.SocialNetwork);
        Bind(language, SettingsActionType.ChangeLanguage);
        Bind(privacy, SettingsActionType.ShowGDRP);
        Bind(info, SettingsActionType.ShowInfo);
    }

    private void Bind(Plate control, SettingsActionType actionType) => control.Click += (_, _) => OnSettingsButtonClick?.Invoke(actionType);
}
