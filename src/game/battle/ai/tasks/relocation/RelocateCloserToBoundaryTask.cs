using MapRoom.Commands;

namespace MapRoom.Ai;

/// <summary>Brings the reserves one step closer to where the front lacks them, twice a turn.</summary>
public sealed class RelocateCloserToBoundaryTask(IBattle battle, IAiBattleCommandsExecutor commandsExecutor, MainEnemy mainEnemy)
    : BaseObject, IAiTask
{
    public bool repeatTwice => true;

    public bool ExecutionConditionSatisfiedFor(IPlayer player, IAiMemory memory) => true;

    public void AddConfig(string presetName, string parameters)
    {
    }

    /// <summary>One march a step.</summary>
    public bool Perform(IPlayer player, IAiMemory memory)
    {
        var marches = memory.GetVariable<Queue<March>?>(AiMemoryVariable.Marches, defaultValue: null);
        if (marches == null)
        {
            marches = Deployment.Plan(battle, player, commandsExecutor, mainEnemy, memory);
            memory.SetVariable(AiMemoryVariable.Marches, marches);
        }
        if (marches.TryDequeue(out var march))
        {
            Execute(march, player);
            return false;
        }
        memory.RemoveVariable(AiMemoryVariable.Marches);
        return true;
    }

    private void Execute(March march, IPlayer player)
    {
        foreach (var destination in march.destinations)
        {
            var count = Math.Min(march.units.Count, player.GetFreeSlots(destination, TroopsBranch.Land));
            if (count <= 0)
                continue;
            commandsExecutor.ExecuteCommand(BattleCommandType.Relocate, march.sourceProvinceId, destination, march.units[..count]);
            march.units.RemoveRange(0, count);
            if (march.units.Count == 0)
                return;
        }
    }
}
