namespace MapRoom.Ai;

/// <summary>Masses units where that makes the difference between weaker and stronger, and nowhere else.</summary>
public sealed class CreateSuperiorityTask(
    IUnitsRelocationOrder unitsRelocationOrder, IBattle battle, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : PrepareAggressionTask(unitsRelocationOrder, battle, commandsExecutor, random)
{
    private static readonly SuperiorityChances BarelyStronger = new([new(lowerBound: 101, float.MaxValue)], [100]);

    protected override SuperiorityChances ParseChances(string parameters) => BarelyStronger;
}
