namespace MapRoom.Ai;

/// <summary>One thing that a flotilla can do in a turn. A flotilla is the player's idle ships in one sea province.</summary>
public interface IAiNavyAction
{
    /// <summary>The action's weight in the random selection.</summary>
    int selectionProbability { get; }

    /// <summary>True when the flotilla is done for this turn; false when another action may be tried.</summary>
    bool Perform(IProvince navyTroopsProvince, IPlayer player, IAiMemory memory);
}
