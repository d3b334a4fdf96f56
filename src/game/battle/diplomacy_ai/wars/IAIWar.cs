namespace MapRoom.DiplomacyAi;

/// <summary>A war of two computer players that may end in a truce.</summary>
public interface IAIWar
{
    int countryId1 { get; }

    int countryId2 { get; }

    int warStartedTurn { get; }

    /// <summary>When they last thought about a truce, or began the war.</summary>
    int lastTurnChecked { get; set; }
}
