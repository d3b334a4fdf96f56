using MapRoom.Missions;

namespace MapRoom.Ai;

/// <summary>Masses as many units as the preset wants for an attack.</summary>
public sealed class PrepareAttackTask(
    VictoryCountdown victoryCountdown, IUnitsRelocationOrder unitsRelocationOrder, IBattle battle,
    IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : PrepareAggressionTask(victoryCountdown, unitsRelocationOrder, battle, commandsExecutor, random);
