namespace MapRoom.Economy;

public sealed class DecreaseHirePriceLanding(float discount) : DecreaseHirePriceBonus(discount)
{
    public override string bonusSource => "science_landing";

    public override (ReinforcementsType Kind, TroopsUnitType Units) sampleOffer =>
        (ReinforcementsType.LandingTroops, TroopsUnitType.EliteInfantry);

    protected override bool IsApplicableFor(IReinforcementsHirePriceBonusParameters offer) =>
        offer.reinforcementsType == ReinforcementsType.LandingTroops;
}
