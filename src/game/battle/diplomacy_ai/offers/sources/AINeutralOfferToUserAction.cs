using MapRoom.Diplomacy;

namespace MapRoom.DiplomacyAi;

/// <summary>Offers of peace; only a truce leads there.</summary>
public sealed class AINeutralOfferToUserAction(
    ICountriesRelationsProvider relationsProvider, IDiplomacyAICalculator aiCalculator, IDiplomacyBlocksProvider blocks)
    : AIOfferToUserAction(CountriesRelations.Neutral, relationsProvider, aiCalculator, blocks)
{
    protected override IEnumerable<int> GetCountriesWithOffer() =>
        relations.GetUserDiplomacy().truceCountries.Where(relations.CanMakePeaceWithUser);
}
