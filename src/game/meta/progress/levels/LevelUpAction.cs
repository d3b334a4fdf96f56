/*
 * Runs a due level-up as one of the start actions, and reports completion only after the reward is
 * taken and the level has risen.
 */
namespace MapRoom.Meta;

public sealed class LevelUpAction(IUserLevelProvider userLevelProvider) : ConditionalGameRegimeStartAction<MetaRegimeStartActionsChain>
{
    public override int priority => (int)MetaRegimeStartActionPriority.LevelUp;

    public override bool asynchronous => userLevelProvider.levelChanged;

    protected override void DoPerform(Action completed) => userLevelProvider.DoLevelUp(completed.Invoke);
}
