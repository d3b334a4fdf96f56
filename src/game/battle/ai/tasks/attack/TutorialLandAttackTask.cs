using MapRoom.Commands;

namespace MapRoom.Ai;

/// <summary>The tutorial's scripted attack, with all units of the source province.</summary>
public sealed class TutorialLandAttackTask(IBattle battle, IAiBattleCommandsExecutor commandsExecutor) : BaseObject, IAiTask
{
    private int _sourceProvinceId;
    private int _destinationProvinceId;

    public bool repeatTwice => false;

    public bool ExecutionConditionSatisfiedFor(IPlayer player, IAiMemory memory) => true;

    /// <summary>Source and destination: "60-58".</summary>
    public void AddConfig(string presetName, string parameters)
    {
        var provinces = Array.ConvertAll(parameters.Split('-'), id => int.Parse(id, CultureInfo.InvariantCulture));
        if (provinces.Length < 2)
            throw new FormatException($"'{parameters}' must name two provinces joined by a minus sign.");
        _sourceProvinceId = provinces[0];
        _destinationProvinceId = provinces[1];
    }

    public bool Perform(IPlayer player, IAiMemory memory)
    {
        if (battle.GetProvinceTroops(_sourceProvinceId)?.GetIdleUnits(TroopsBranch.Land) is { Count: > 0 } units)
            commandsExecutor.ExecuteCommand(BattleCommandType.Attack, _sourceProvinceId, _destinationProvinceId, units);
        return true;
    }
}
