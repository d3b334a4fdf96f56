namespace MapRoom.World;

public static class PlayerRoom
{
    /// <summary>How many more units of the branch the player can keep in the province.</summary>
    public static int GetFreeSlots(this IPlayer player, int provinceId, TroopsBranch branch) =>
        PlayerArmy.MAX_UNITS_IN_DIVISION - (player.army.GetTroopsAt(provinceId)?.GetUnitsTotal(branch) ?? 0);
}
