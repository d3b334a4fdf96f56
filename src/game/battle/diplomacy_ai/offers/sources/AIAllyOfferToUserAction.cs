using MapRoom.Diplomacy;

namespace MapRoom.DiplomacyAi;

public sealed class AIAllyOfferToUserAction(
    ICountriesRelationsProvider relationsProvider, IDiplomacyAICalculator aiCalculator, IDiplomacyBlocksProvider blocks,
    IPlayersRankCounter ranks) : AIOfferToUserAction(CountriesRelations.Ally, relationsProvider, aiCalculator, blocks)
{
    protected override bool IsActionPossible() => relations.IsAlone(relations.userCountryId)
        || log.Failed("AI players can't offer alliance to user because user is already in alliance.");

    protected override IEnumerable<int> GetCountriesWithOffer() => relations.GetCountries(id => relations.IsAlone(id)
        && relations.GetUserDiplomacy().GetRelationTo(relations.GetCountryDiplomacy(id)) == CountriesRelations.Neutral
        && !ranks.GetRankFor(id).IsRivalOf(ranks.GetRankFor(relations.userCountryId)));
}
