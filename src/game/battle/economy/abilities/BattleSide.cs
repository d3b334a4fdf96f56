namespace MapRoom.Economy;

/// <summary>The combats in which an ability counts. "Armed" asks for a fortified province.</summary>
public enum BattleSide
{
    Attack = 0,
    ArmedAttack = 1,
    Defense = 2,
    ArmedDefense = 3,
    Both = 4,
}
