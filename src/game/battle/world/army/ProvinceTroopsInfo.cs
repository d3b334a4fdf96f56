namespace MapRoom.World;

/// <summary>A snapshot of one branch of a player's troops in a province.</summary>
public sealed class ProvinceTroopsInfo : BaseObject, IProvinceTroopsInfo
{
    /// <summary>The first in a tie of numbers loses to the later ones.</summary>
    private static readonly TroopsUnitType[] Order =
    [
        TroopsUnitType.FieldArtillery, TroopsUnitType.RocketArtillery, TroopsUnitType.Infantry, TroopsUnitType.EliteInfantry,
        TroopsUnitType.Motorized, TroopsUnitType.Tanks, TroopsUnitType.Fighter, TroopsUnitType.Bomber,
        TroopsUnitType.Submarine, TroopsUnitType.Destroyer, TroopsUnitType.Cruiser, TroopsUnitType.Battleship,
    ];

    /// <summary>No troops at all.</summary>
    public static readonly IProvinceTroopsInfo emptyProvinceTroopsInfo = new ProvinceTroopsInfo(TroopsSetType.Axis, flag: null,
        troops: null, TroopsBranch.Land, showLockedUnits: false, showUnitsAbsoluteAmount: false);

    public ProvinceTroopsInfo(
        TroopsSetType set, Sprite? flag, IPlayerArmyTroops? troops, TroopsBranch activeBranch, bool showLockedUnits,
        bool showUnitsAbsoluteAmount)
    {
        troopsType = set;
        this.flag = flag;
        if (troops != null)
            Read(troops, activeBranch);
        unitsLocked = showLockedUnits && troopsState is TroopsUnitState.Locked or TroopsUnitState.UsedInTurn;
        showTroopsStrength = showUnitsAbsoluteAmount;
    }

    public TroopsSetType troopsType { get; }
    public TroopsUnitState troopsState { get; private set; }
    public TroopsUnitType unitType { get; private set; }
    public int level { get; private set; }
    public Sprite? flag { get; }
    public int os { get; private set; }
    public float osFraction { get; private set; }
    public int unitsAbsoluteAmount { get; private set; }
    public bool showTroopsStrength { get; }
    public bool unitsLocked { get; }
    public bool provinceHasAirTroops { get; private set; }

    /// <summary>The type that stands for a group of units: the most numerous one.</summary>
    public static TroopsUnitType GetUnitTypeForViews(int unitsTotal, Func<int, TroopsUnitType> getUnitTypeAt)
    {
        Span<int> counts = stackalloc int[Order.Length];
        for (var i = 0; i < unitsTotal; i++)
            counts[Array.IndexOf(Order, getUnitTypeAt(i))]++;
        var best = Order.Length - 1;
        for (var i = best - 1; i >= 0; i--)
            if (counts[i] > counts[best])
                best = i;
        return Order[best];
    }

    private void Read(IPlayerArmyTroops troops, TroopsBranch branch)
    {
        troopsState = troops.GetUnitsState(branch);
        unitsAbsoluteAmount = troops.GetUnitsTotal(branch);
        unitType = GetUnitTypeForViews(unitsAbsoluteAmount, index => troops.GetUnitAt(index, branch).type);
        provinceHasAirTroops = troops.GetUnitsTotal(TroopsBranch.Air) > 0;
        level = FindLevel(troops, branch);
        if (unitsAbsoluteAmount > 0)
            ReadHealth(troops, branch);
    }

    private int FindLevel(IPlayerArmyTroops troops, TroopsBranch branch)
    {
        for (var i = 0; i < unitsAbsoluteAmount; i++)
            if (troops.GetUnitAt(i, branch).type == unitType)
                return troops.GetUnitAt(i, branch).level;
        return 1;
    }

    private void ReadHealth(IPlayerArmyTroops troops, TroopsBranch branch)
    {
        var points = 0;
        var fraction = 0f;
        for (var i = 0; i < unitsAbsoluteAmount; i++)
        {
            var unit = troops.GetUnitAt(i, branch);
            points += unit.os;
            fraction += unit.osFraction;
        }
        os = points / unitsAbsoluteAmount;
        osFraction = fraction / unitsAbsoluteAmount;
    }
}
