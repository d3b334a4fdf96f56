namespace MapRoom.Economy;

public static class BattleSides
{
    public static bool CoversAttack(this BattleSide side, bool isArmed) =>
        side is BattleSide.Attack or BattleSide.Both || side == BattleSide.ArmedAttack && isArmed;

    public static bool CoversDefense(this BattleSide side, bool isArmed) =>
        side is BattleSide.Defense or BattleSide.Both || side == BattleSide.ArmedDefense && isArmed;
}
