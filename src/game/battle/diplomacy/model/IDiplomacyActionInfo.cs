namespace MapRoom.Diplomacy;

/// <summary>An action as a button of the diplomacy window.</summary>
public interface IDiplomacyActionInfo
{
    DiplomacyAction actionType { get; }

    int price { get; }

    /// <summary>-1 when the action is not blocked.</summary>
    int blockTurns { get; }

    /// <summary>The action is possible with this country, whatever it costs.</summary>
    bool hasTarget { get; }

    /// <summary>The action has a target and the user can pay for it. A block doesn't change this.</summary>
    bool isEnoughDiplomacyPoints { get; }
}
