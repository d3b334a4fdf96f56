namespace MapRoom.Meta;

/// <summary>The settings show no button for it while there is no such page on the web; the consent tells the policy in full.</summary>
public sealed class ShowGDPRSettingsAction(IUrlOpener urlOpener, IGuiEngine guiEngine) : BaseObject, ISettingsAction
{
    private const string PrivacyPolicy = "https://maproom.example/privacy";

    public SettingsActionType actionType => SettingsActionType.ShowGDRP;

    public void Perform(SettingsActionCompletedDelegate? completedCallback)
    {
        if (urlOpener.CanOpenUrl(PrivacyPolicy))
            urlOpener.OpenUrl(PrivacyPolicy);
        else
            guiEngine.ShowMessageDialog("gdrp/ID_CANNOT_OPEN_PRIVACY_URL", true);
        completedCallback?.Invoke(false);
    }

    public void SetUpSettingsInfo(SettingsInfo settingsInfo)
    {
    }
}
