namespace MapRoom.World;

/// <summary>The screen stays on while the player thinks.</summary>
public sealed class PreventDeviceSleepAction(IDeviceSleepLogic deviceSleepLogic) : SyncGameRegimeStartAction<BattleRegimeStartActionsChain>
{
    public override int priority => (int)BattleRegimeStartActionPriority.PreventDeviceSleep;

    protected override void DoSynchronousPerform() => deviceSleepLogic.NeverSleep();
}
