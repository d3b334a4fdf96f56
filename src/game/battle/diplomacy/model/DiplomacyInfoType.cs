namespace MapRoom.Diplomacy;

/// <summary>The tabs of the diplomacy window.</summary>
public enum DiplomacyInfoType
{
    All = 0,
    Allies = 1,
    Enemies = 2,
    Truces = 3,
}
