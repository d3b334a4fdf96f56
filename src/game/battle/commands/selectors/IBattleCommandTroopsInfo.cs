namespace MapRoom.Commands;

/// <summary>One unit in the troops selector.</summary>
public interface IBattleCommandTroopsInfo : IProvinceTroopsUnitDetailedInfo
{
    bool isSelected { get; }
}
