using MapRoom.Commands;

namespace MapRoom.Hud;

/// <summary>The user gives at most one command from a province.</summary>
public sealed class NoCommandsReleaseUnitCondition(IBattleCommandsQueue commandsQueue, IGuiEngine guiEngine)
    : RefusingReleaseUnitCondition(guiEngine, "battle/ID_CANNOT_RELEASE_UNIT_WITH_PENDING_COMMANDS")
{
    protected override bool Allows(IPlayer owner, IPlayerArmyTroopsUnit unit, int provinceId) =>
        commandsQueue.GetCommandFrom(provinceId) is not { } command || !command.participants.Contains(unit);
}
