namespace MapRoom.Economy;

public sealed class DecreaseHirePriceAll(float discount) : DecreaseHirePriceBonus(discount)
{
    public override string bonusSource => "science_all";

    public override (ReinforcementsType Kind, TroopsUnitType Units) sampleOffer => (ReinforcementsType.LandTroops, TroopsUnitType.Infantry);

    protected override bool IsApplicableFor(IReinforcementsHirePriceBonusParameters offer) =>
        offer.reinforcementsType != ReinforcementsType.LandingTroops;
}
