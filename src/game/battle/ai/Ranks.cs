namespace MapRoom.Ai;

/// <summary>Units that share the damage of a fight.</summary>
/// <param name="damageTillDeath">What it takes to kill them all.</param>
public readonly record struct Ranks(int count, int damageTillDeath, float strength, int defence)
{
    /// <summary>The health that no damage takes, since a unit dies before.</summary>
    private int deadlyHealth => PlayerArmyTroopsUnit.DeadlyHealth * count;

    public static Ranks operator +(Ranks a, Ranks b) =>
        new(a.count + b.count, a.damageTillDeath + b.damageTillDeath, a.strength + b.strength, a.defence + b.defence);

    /// <summary>
    /// One half of the damage kills unit after unit, the other wounds all, which kills more and more of the weak. Strength goes with
    /// the health of the living.
    /// </summary>
    public float GetStrengthAfter(float damage)
    {
        if (damage <= 0 || count == 0)
            return strength;
        if (damage >= damageTillDeath)
            return 0;
        var share = damage / damageTillDeath;
        var dead = (share + MathF.Pow(share, 4)) / 2;
        var healthLeft = (deadlyHealth * (1 - dead)) + (damageTillDeath * (1 - share));
        return strength * healthLeft / (deadlyHealth + damageTillDeath);
    }
}
