namespace MapRoom.World;

internal sealed class MultipliedBonusesCollection(string source, BonusMathType mathType) : OneSourceBonusesCollection(source, mathType)
{
    public override float GetValue<P>(P? parameters) where P : class
    {
        var product = 1f;
        foreach (var bonus in bonuses)
            product *= 1 + bonus.GetBonus(parameters);
        return product;
    }
}
