using MapRoom.Commands;

namespace MapRoom.Ai;

/// <summary>
/// Units on land as a fight sees them: tanks and all others take damage apart from each other, so that infantry can do nothing to an
/// army of tanks, however many men it has. Artillery doesn't count.
/// </summary>
public readonly record struct Force(float softAttack, float hardAttack, Ranks soft, Ranks tanks)
{
    /// <summary>In percent, of those who leave no enemy alive.</summary>
    private const float OverNobody = 1000;

    /// <summary>The dice of a fight at their average. A defender is always at his best.</summary>
    private const float AttackShare = 0.85f, AttackersDefence = 1.15f, DefendersDefence = 1.3f;

    public float strength => soft.strength + tanks.strength;

    public static Force Of(IPlayerArmyTroopsUnit unit)
    {
        if (unit.IsArtillery())
            return default;
        var ranks = new Ranks(1, unit.damageTillDeath, unit.strength, unit.GetGroundDefence(combatInfo: null));
        var (soft, tanks) = unit.type == TroopsUnitType.Tanks ? (default(Ranks), ranks) : (ranks, default);
        return new Force(unit.GetSoftAttack(combatInfo: null), unit.GetHardAttack(combatInfo: null), soft, tanks);
    }

    public static Force Of(IPlayerArmyTroops? troops)
    {
        var force = default(Force);
        foreach (var unit in troops.Units(TroopsBranch.Land))
            force += Of(unit);
        return force;
    }

    public static Force operator +(in Force a, in Force b) =>
        new(a.softAttack + b.softAttack, a.hardAttack + b.hardAttack, a.soft + b.soft, a.tanks + b.tanks);

    /// <summary>How strong the attackers will probably be after the fight, in percent of the defenders. From 100 on they win.</summary>
    public float GetSuperiorityOver(in Force defenders)
    {
        var left = GetStrengthAfter(defenders, AttackersDefence);
        if (left == 0) // who leaves no enemy alive either has still lost
            return 0;
        var defendersLeft = defenders.GetStrengthAfter(this, DefendersDefence);
        return Math.Min(left / defendersLeft * 100, OverNobody);
    }

    private float GetStrengthAfter(in Force enemy, float defenceShare) =>
        soft.GetStrengthAfter((AttackShare * enemy.softAttack) - (defenceShare * soft.defence))
        + tanks.GetStrengthAfter((AttackShare * enemy.hardAttack) - (defenceShare * tanks.defence));
}
