namespace MapRoom.Ai;

public delegate bool ProvinceCheck(int provinceId, IBattle battle);

/// <summary>A province that a task may choose, with what it wants to know of it.</summary>
public sealed class AiCommandPossibleTarget(int provinceId, IBattle battle)
{
    public int provinceId { get; } = provinceId;

    /// <summary>One sum over all units of the branches for each function.</summary>
    public float[] GetUnitsParamsSum(TroopsBranch[] unitsBranches, Func<IPlayerArmyTroopsUnit, float>[] getParamValue)
    {
        var sums = new float[getParamValue.Length];
        if (battle.GetProvinceTroops(provinceId) is not { } troops)
            return sums;
        foreach (var branch in unitsBranches)
            for (var i = 0; i < troops.GetUnitsTotal(branch); i++)
                AddTo(sums, troops.GetUnitAt(i, branch), getParamValue);
        return sums;
    }

    public IReadOnlyList<IPlayerArmyTroopsUnit>? GetIdleUnits(TroopsBranch branch) =>
        battle.GetProvinceTroops(provinceId)?.GetIdleUnits(branch);

    private static void AddTo(float[] sums, IPlayerArmyTroopsUnit unit, Func<IPlayerArmyTroopsUnit, float>[] getParamValue)
    {
        for (var i = 0; i < sums.Length; i++)
            sums[i] += getParamValue[i](unit);
    }
}
