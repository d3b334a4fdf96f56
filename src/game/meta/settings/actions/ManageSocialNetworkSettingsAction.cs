using MapRoom.Profile;

namespace MapRoom.Meta;

public sealed class ManageSocialNetworkSettingsAction(IRemoteSaves remoteSaves) : BaseObject, ISettingsAction
{
    public SettingsActionType actionType => SettingsActionType.SocialNetwork;

    public void Perform(SettingsActionCompletedDelegate? completedCallback)
    {
        void Complete() => completedCallback?.Invoke(settingsStateChanged: true);

        if (remoteSaves.connectionLost)
            remoteSaves.RestoreConnectionWithCloud(Complete);
        else if (!remoteSaves.activated)
            remoteSaves.LoadSave(notifyWhenNoRemoteSave: false, resolveConflict: true, Complete);
    }

    public void SetUpSettingsInfo(SettingsInfo settingsInfo)
    {
        if (!remoteSaves.available)
            return;
        settingsInfo.socialNetworkId = remoteSaves.cloudServiceName;
        settingsInfo.userSocialNetworkName = remoteSaves.userCloudAccountName;
    }
}
