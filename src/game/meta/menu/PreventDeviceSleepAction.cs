/*
 * Tells the device sleep logic never to sleep when the menus' start actions are performed.
 */
namespace MapRoom.Meta;

public sealed class PreventDeviceSleepAction(IDeviceSleepLogic deviceSleepLogic) : SyncGameRegimeStartAction<MetaRegimeStartActionsChain>
{
    public override int priority => (int)MetaRegimeStartActionPriority.PreventDeviceSleep;

    protected override void DoSynchronousPerform() => deviceSleepLogic.NeverSleep();
}
