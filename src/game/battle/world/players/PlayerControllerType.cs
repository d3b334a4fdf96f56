namespace MapRoom.World;

/// <summary>Who plays a player.</summary>
public enum PlayerControllerType
{
    Manual = 0,
    Ai = 1,
    Network = 2,
}
