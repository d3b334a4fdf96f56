namespace MapRoom.Commands;

public delegate void BattleCommandParticipantsChangedDelegate(IBattleCommand command);

/// <summary>One order of the acting player.</summary>
public interface IBattleCommand
{
    event BattleCommandParticipantsChangedDelegate OnParticipantsChanged;

    TroopsBranch troopsBranch { get; }

    BattleCommandType type { get; }

    /// <summary>-1 for a landing from the sea, -2 for a guerrilla uprising.</summary>
    int sourceProvinceId { get; }

    int destinationProvinceId { get; }

    /// <summary>Whether the participants move to the destination when the command succeeds.</summary>
    bool usedToRelocateParticipants { get; }

    IReadOnlyList<IPlayerArmyTroopsUnit> participants { get; }

    bool CanChangeParticipants();

    /// <summary>The participants and everybody who could join them.</summary>
    IReadOnlyList<IPlayerArmyTroopsUnit> GetPossibleParticipants();

    /// <summary>Units of the command's branch in the destination province.</summary>
    int GetUnitsTotalAtDestination();

    void ReleaseUnits();

    void ReplaceParticipantsBy(IReadOnlyList<IPlayerArmyTroopsUnit> units);
}
