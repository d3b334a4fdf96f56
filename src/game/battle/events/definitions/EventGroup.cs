namespace MapRoom.Events;

/// <summary>How often an event comes; the groups' weights decide what that means.</summary>
public enum EventGroup
{
    ExtremelyOften = 0,
    Often = 1,
    Medium = 2,
    Sometimes = 3,
    Seldom = 4,
    HardlyEver = 5,
}
