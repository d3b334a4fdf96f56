namespace MapRoom.Hud;

public sealed class RunStartBattleTutorialAction(IStartBattleTutorial tutorial) : SyncGameRegimeStartAction<BattleRegimeStartActionsChain>
{
    public override int priority => (int)BattleRegimeStartActionPriority.RunStartBattleTutorial;

    protected override void DoSynchronousPerform() => tutorial.Run();
}
