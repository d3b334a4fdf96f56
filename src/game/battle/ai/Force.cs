using MapRoom.Commands;

namespace MapRoom.Ai;

/// <summary>
/// Units on land as a fight sees them: tanks and all others take damage apart from each other, so that infantry hardly harms an army
/// of tanks, however many men it has. Artillery doesn't count.
/// </summary>
public readonly record struct Force(int softAttack, int hardAttack, Ranks soft, Ranks tanks)
{
    /// <summary>In percent, of those who leave no enemy alive.</summary>
    public const float SuperiorityOverNobody = 1000;

    /// <summary>The dice of a fight at their average. The defenders' defence is always at its best.</summary>
    private const float AttackFactor = 0.85f, AttackersDefenceFactor = 1.15f, DefendersDefenceFactor = 1.3f;

    public float strength => soft.strength + tanks.strength;

    public static Force Of(IPlayerArmyTroopsUnit unit)
    {
        if (unit.IsArtillery())
            return default;
        var ranks = new Ranks(1, unit.damageTillDeath, unit.strength, unit.GetGroundDefence(combatInfo: null));
        var isTank = unit.type == TroopsUnitType.Tanks;
        return new Force(unit.GetSoftAttack(combatInfo: null), unit.GetHardAttack(combatInfo: null),
            soft: isTank ? default : ranks, tanks: isTank ? ranks : default);
    }

    public static Force Of(IPlayerArmyTroops? troops)
    {
        var force = default(Force);
        foreach (var unit in troops.Units(TroopsBranch.Land))
            force += Of(unit);
        return force;
    }

    public static Force operator +(Force a, Force b) =>
        new(a.softAttack + b.softAttack, a.hardAttack + b.hardAttack, a.soft + b.soft, a.tanks + b.tanks);

    /// <summary>How strong the attackers will probably be after the fight, in percent of the defenders. Above 100 they win.</summary>
    public float GetSuperiorityOver(Force defenders)
    {
        var left = GetStrengthAfterFight(defenders, AttackersDefenceFactor);
        if (left == 0) // nobody could move in, even if no defender is left either
            return 0;
        var defendersLeft = defenders.GetStrengthAfterFight(this, DefendersDefenceFactor);
        return Math.Min(left / defendersLeft * 100, SuperiorityOverNobody);
    }

    private float GetStrengthAfterFight(Force enemy, float defenceFactor) =>
        soft.GetStrengthAfter((AttackFactor * enemy.softAttack) - (defenceFactor * soft.defence))
        + tanks.GetStrengthAfter((AttackFactor * enemy.hardAttack) - (defenceFactor * tanks.defence));
}
