using MapRoom.Diplomacy;

namespace MapRoom.DiplomacyAi;

public sealed class AITruceOfferToUserAction(
    ICountriesRelationsProvider relationsProvider,
    IDiplomacyAICalculator aiCalculator,
    IDiplomacyBlocksProvider blocks,
    IDiplomacyActionsDurationsProvider durations) : AIOfferToUserAction(CountriesRelations.Truce, relationsProvider, aiCalculator, blocks)
{
    protected override IEnumerable<int> GetCountriesWithOffer() => relations.GetEnemiesOf(relations.userCountryId)
        .Where(enemy => !relations.GetUserDiplomacy().IsInTruceWith(enemy)
            && !calculator.IsCountryBetrayedUser(relations.userCountryId, enemy));

    protected override int GetTurnsForRelationsState() => durations.GetRandomTruceDuration();
}
