namespace MapRoom.Meta;

/// <summary>Opens the privacy policy. Where none is configured, the consent text says all there is to say.</summary>
public sealed class ShowGDPRSettingsAction(IUrlOpener urlOpener, IGuiEngine guiEngine, IGeneralGameConfig config)
    : BaseObject, ISettingsAction
{
    public SettingsActionType actionType => SettingsActionType.ShowGDRP;

    public void Perform(SettingsActionCompletedDelegate? completedCallback)
    {
        if (config.privacyPolicyUrl == "")
            guiEngine.ShowMessageDialog("ui/ID_CONSENT_TEXT", localizeMessage: true);
        else if (urlOpener.CanOpenUrl(config.privacyPolicyUrl))
            urlOpener.OpenUrl(config.privacyPolicyUrl);
        else
            guiEngine.ShowMessageDialog("gdrp/ID_CANNOT_OPEN_PRIVACY_URL", localizeMessage: true);
        completedCallback?.Invoke(settingsStateChanged: false);
    }
}
