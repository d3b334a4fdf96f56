namespace MapRoom.Commands;

/// <summary>One kind of fight.</summary>
public interface IBetweenTroopsCombat
{
    bool SuitsFor(BattleCommandType commandType, TroopsBranch troopsBranch);

    /// <summary>Null when nobody's troops stand at the destination.</summary>
    IBetweenTroopsCombatResult? Run(IReadOnlyList<IBattleCommand> commands);
}
