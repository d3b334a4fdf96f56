namespace MapRoom.Ai;

/// <summary>Masses as many units as the preset wants for an attack.</summary>
public sealed class PrepareAttackTask(
    IUnitsRelocationOrder unitsRelocationOrder, IBattle battle, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : PrepareAggressionTask(unitsRelocationOrder, battle, commandsExecutor, random);
