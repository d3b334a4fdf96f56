using MapRoom.Commands;

namespace MapRoom.Economy;

public sealed class LandingTroopsAttackCommandFactory(IBattle battle, IBattleCommandsQueue commandsQueue)
    : BaseObject, ILandingTroopsAttackCommandFactory
{
    /// <summary>The source province of a landing.</summary>
    public const int FromTheSea = -1;

    public void CreateAttackMove(int destinationProvinceId, IReadOnlyList<IPlayerArmyTroopsUnit> units) =>
        commandsQueue.AddCommand(new BattleCommand(BattleCommandType.Attack, battle, FromTheSea, destinationProvinceId, units));
}
