namespace MapRoom.BattleView;

/// <summary>What the map tells of a province while the player chooses or has to look.</summary>
public enum ProvinceMark
{
    /// <summary>Outlined and hatched.</summary>
    Destination,

    /// <summary>Without room for the troops, so only outlined.</summary>
    FullDestination,

    /// <summary>Lightened, for the player to look at. Outlines and hatching would make a destination of it.</summary>
    Shining,
}
