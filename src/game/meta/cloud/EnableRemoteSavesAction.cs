/*
 * Runs the cloud save offer as a start action of the menus: the activator says whether it is due
 * and gets completed as its callback.
 */
namespace MapRoom.Meta;

public sealed class EnableRemoteSavesAction(IRemoteSavesActivator remoteSavesActivator)
    : ConditionalGameRegimeStartAction<MetaRegimeStartActionsChain>
{
    public override int priority => (int)MetaRegimeStartActionPriority.RemoteSaves;

    public override bool asynchronous => remoteSavesActivator.shouldPerformActivationRequest;

    protected override void DoPerform(Action completed) => remoteSavesActivator.RequestRemoteSavesActivation(completed.Invoke);
}
