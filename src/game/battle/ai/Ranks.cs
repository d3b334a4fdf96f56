namespace MapRoom.Ai;

/// <summary>Units that share the damage of a fight.</summary>
/// <param name="health">What it takes to kill them all.</param>
public readonly record struct Ranks(float count, float health, float strength, float defence)
{
    private const float DeadlyHealth = 50;

    public static Ranks operator +(in Ranks a, in Ranks b) =>
        new(a.count + b.count, a.health + b.health, a.strength + b.strength, a.defence + b.defence);

    /// <summary>One half of the damage kills unit after unit, the other wounds all, which kills more and more of the weak.</summary>
    public float GetStrengthAfter(float damage)
    {
        if (damage <= 0 || count == 0)
            return strength;
        if (damage >= health)
            return 0;
        var share = damage / health;
        var dead = (share + MathF.Pow(share, 4)) / 2;
        return strength * ((DeadlyHealth * count * (1 - dead)) + (health * (1 - share))) / ((DeadlyHealth * count) + health);
    }
}
