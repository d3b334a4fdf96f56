namespace MapRoom.Economy;

/// <summary>Takes some percent off the price of some reinforcements.</summary>
public abstract class DecreaseHirePriceBonus(float discount) : IBonus
{
    public abstract string bonusSource { get; }

    public BonusMathType mathType => BonusMathType.BasePercent;

    /// <summary>An offer to which the bonus applies.</summary>
    public abstract (ReinforcementsType Kind, TroopsUnitType Units) sampleOffer { get; }

    public static DecreaseHirePriceBonus From(DecreaseHirePriceParameters parameters) => parameters.troopsType switch
    {
        "All" => new DecreaseHirePriceAll(parameters.discount),
        "Landing" => new DecreaseHirePriceLanding(parameters.discount),
        var group => new DecreaseHirePriceTypes(parameters.discount, UnitsOf(group)),
    };

    public float GetBonus<P>(P? parameters) where P : class =>
        parameters is IReinforcementsHirePriceBonusParameters offer && IsApplicableFor(offer) ? -discount / 100 : 0;

    protected abstract bool IsApplicableFor(IReinforcementsHirePriceBonusParameters offer);

    private static TroopsUnitType[] UnitsOf(string group) => group switch
    {
        "Infantry" => [TroopsUnitType.Infantry, TroopsUnitType.EliteInfantry],
        "Motorized" => [TroopsUnitType.Motorized],
        "Tanks" => [TroopsUnitType.Tanks],
        "Artillery" => [TroopsUnitType.FieldArtillery, TroopsUnitType.RocketArtillery],
        "Aviation" => [TroopsUnitType.Bomber, TroopsUnitType.Fighter],
        "Fleet" => [TroopsUnitType.Destroyer, TroopsUnitType.Cruiser, TroopsUnitType.Battleship, TroopsUnitType.Submarine],
        _ => throw new InvalidDataException($"Unknown type of troops for decrease hire price technology: {group}"),
    };
}
