namespace MapRoom.Commands;

public sealed class BattleCommandsExecutor(IReadOnlyList<IBetweenTroopsCombat> combatLogics, ITroopsRelocationLogic relocationLogic)
    : BaseObject, IBattleCommandsExecutor
{
    public IBattleCommandsExecutionResult ExecuteCommands(IReadOnlyList<IBattleCommand> commands)
    {
        var first = commands[0];
        var combat = Fight(commands);
        var isWayFree = combat is null or { aggressorWin: true };
        var relocations = isWayFree ? relocationLogic.Run(commands) : null;
        SpendMoves(commands);
        return new BattleCommandsExecutionResult(
            [.. commands.Select(command => command.sourceProvinceId)], first.destinationProvinceId, combat, first.troopsBranch,
            relocations);
    }

    private IBetweenTroopsCombatResult? Fight(IReadOnlyList<IBattleCommand> commands)
    {
        foreach (var combat in combatLogics)
        {
            if (combat.SuitsFor(commands[0].type, commands[0].troopsBranch))
                return combat.Run(commands);
        }
        return null;
    }

    private static void SpendMoves(IReadOnlyList<IBattleCommand> commands)
    {
        foreach (var command in commands)
        {
            foreach (var unit in command.participants)
            {
                if (command.type == BattleCommandType.Relocate)
                    unit.SetMoved();
                else
                    unit.SetLocked();
            }
        }
    }
}
