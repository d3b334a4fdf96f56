/*
 * Asks, as a start action of the menus, whether to restore the connection with the cloud. Both
 * answers lead to completed: a yes hands it to RestoreConnectionWithCloud as the callback, a no
 * calls it at once.
 */
using MapRoom.Profile;

namespace MapRoom.Meta;

public sealed class AuthenticateSocialNetworkAction(IRemoteSaves remoteSaves, IGuiEngine guiEngine)
    : ConditionalGameRegimeStartAction<MetaRegimeStartActionsChain>
{
    public override int priority => (int)MetaRegimeStartActionPriority.AuthenticateSocialNetwork;

    public override bool asynchronous => remoteSaves.connectionLost;

    protected override void DoPerform(Action completed) =>
        guiEngine.ShowQuestionDialog("remote_saves/ID_RESTORE_SOCIAL_NETWORK_CONNECTION", localizeQuestion: true, accepted =>
        {
            if (accepted)
                remoteSaves.RestoreConnectionWithCloud(completed.Invoke);
            else
                completed();
        });
}
