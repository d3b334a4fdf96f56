namespace MapRoom.Economy;

public sealed class DecreaseHirePriceTypes(float discount, TroopsUnitType[] troopsType) : DecreaseHirePriceBonus(discount)
{
    public override string bonusSource => "science_types";

    public override (ReinforcementsType Kind, TroopsUnitType Units) sampleOffer => (ReinforcementsType.LandTroops, troopsType[0]);

    protected override bool IsApplicableFor(IReinforcementsHirePriceBonusParameters offer) =>
        offer.reinforcementsType != ReinforcementsType.LandingTroops && troopsType.Contains(offer.unitsType);
}
