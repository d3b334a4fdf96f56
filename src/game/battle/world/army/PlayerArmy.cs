namespace MapRoom.World;

public sealed class PlayerArmy
{
    /// <summary>The most units of one branch of one player in a province, and the most units of one command.</summary>
    public const int MAX_UNITS_IN_DIVISION = 12;
}
