using MapRoom.Commands;

namespace MapRoom.Ai;

/// <summary>Base of the fleet actions: finds the flotilla and skips one that others have joined this turn.</summary>
public abstract class BaseAiNavyAction(
    ITargetProvincesSelector provincesSelector, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : AiBehavior(commandsExecutor, random), IAiNavyAction
{
    public int selectionProbability => 1;

    protected virtual bool actionRequireTroopsRelocation => true;

    public bool Perform(IProvince navyTroopsProvince, IPlayer player, IAiMemory memory)
    {
        if (actionRequireTroopsRelocation && GetLockedProvinces(memory).Contains(navyTroopsProvince.id))
            return true;
        return player.army.GetTroopsAt(navyTroopsProvince.id)?.GetIdleUnits(TroopsBranch.Navy) is not { Count: > 0 } idleUnits
            || DoCustomTaskLogic(new Flotilla(navyTroopsProvince.id, idleUnits), player, memory);
    }

    /// <summary>True when the flotilla is done for this turn.</summary>
    protected abstract bool DoCustomTaskLogic(Flotilla flotilla, IPlayer player, IAiMemory memory);

    /// <summary>The flotilla there stays for the rest of the turn.</summary>
    protected static void LockProvince(int provinceId, IAiMemory memory) =>
        memory.SetVariable(AiMemoryVariable.RelocationLockedProvinces, (int[])[.. GetLockedProvinces(memory), provinceId]);

    protected IReadOnlyList<AiCommandPossibleTarget> GetNeighbours(int provinceId, ITargetNeighbourFilter filter) =>
        provincesSelector.SelectNeighbourTargetsFor(provinceId, filter);

    /// <summary>Orders the whole flotilla to a random target and returns that target.</summary>
    protected int Order(BattleCommandType commandType, Flotilla flotilla, IReadOnlyList<AiCommandPossibleTarget> targets)
    {
        var targetId = GetRandomTargetFrom(targets);
        commandsExecutor.ExecuteCommand(commandType, flotilla.provinceId, targetId, flotilla.idleUnits);
        return targetId;
    }

    /// <summary>False when there is nowhere to go.</summary>
    protected bool TryRelocate(Flotilla flotilla, IReadOnlyList<AiCommandPossibleTarget> targets)
    {
        if (targets.Count == 0)
            return false;
        Order(BattleCommandType.Relocate, flotilla, targets);
        return true;
    }

    /// <summary>The strength of all ships there, idle or not.</summary>
    protected static float GetNavyStrength(AiCommandPossibleTarget target) =>
        target.GetUnitsParamsSum([TroopsBranch.Navy], [unit => unit.strength])[0];

    private static int[] GetLockedProvinces(IAiMemory memory) =>
        memory.GetVariable<int[]>(AiMemoryVariable.RelocationLockedProvinces, []);
}
