namespace MapRoom.World;

internal sealed class SummableBonusesCollection(string source, BonusMathType mathType) : OneSourceBonusesCollection(source, mathType)
{
    public override float GetValue<P>(P? parameters) where P : class
    {
        var sum = 0f;
        foreach (var bonus in bonuses)
            sum += bonus.GetBonus(parameters);
        return sum;
    }
}
