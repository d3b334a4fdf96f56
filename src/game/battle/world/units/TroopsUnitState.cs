namespace MapRoom.World;

public enum TroopsUnitState
{
    /// <summary>Free to act.</summary>
    Idle = 0,

    /// <summary>Taken by a pending command.</summary>
    WaitingForMove = 1,

    /// <summary>One of the user's that has acted in this turn.</summary>
    Locked = 2,

    UsedInTurn = 3,
}
