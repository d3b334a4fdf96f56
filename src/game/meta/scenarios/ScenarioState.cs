namespace MapRoom.Meta;

public enum ScenarioState
{
    CanBuy = 0,
    Locked = 1,
    Unlocked = 2,
}
