using MapRoom.Commands;
using MapRoom.Diplomacy;

namespace MapRoom.DiplomacyAi;

public sealed class DiplomacyEventWithOptionsInfoCreator(
    IInterpreter interpreter, ICountriesRelationsProvider relations, IUserDiplomacyActionsAplicator prices,
    IFatigueFactorsRepository fatigue) : BaseObject, IDiplomacyEventWithOptionsInfoCreator
{
    public IDiplomacyAIOfferInfo GetInfoFor(IDiplomacyAIOffer offer)
    {
        var stem = "diplomacy/ID_AI_OFFER_" + offer.relations.ToString().ToUpperInvariant();
        var description = offer.relations == CountriesRelations.Ally
            ? DescribeAlliance(offer.offerCountryId)
            : Compose(stem + "_DESC", relations.GetCountryName(offer.offerCountryId), offer.turns.ToText());
        var acceptText = interpreter.Translate("diplomacy/ID_DIPLOMACY_OFFER_AGREE")
            .Fill("{[PRICE]}", prices.GetPriceFor(offer.agreeAction));
        return new DiplomacyAIOfferInfo(stem + "_HEADER", description, acceptText, "diplomacy/ID_DIPLOMACY_OFFER_REFUSE",
            prices.IsEnoughPointsFor(offer.agreeAction), offer.agreeAction);
    }

    public IDiplomacyAIOfferInfo GetInfoFor(IPendingAllyWarInfo warInfo)
    {
        var cost = WarCost.Of(fatigue, relations.userCountryId, warInfo.victimCountryId);
        var canJoin = relations.userReadiness > MathF.Abs(cost.readinessChange);
        return new DiplomacyAIOfferInfo("diplomacy/ID_ALLY_STARTED_WAR_HEADER", DescribeWar(warInfo, cost, canJoin),
            interpreter.Translate("diplomacy/ID_ACCEPT_START_ALLY_WAR"), "diplomacy/ID_REFUSE_START_ALLY_WAR",
            canJoin, DiplomacyAction.AllyStartWar);
    }

    private string DescribeAlliance(int countryId)
    {
        var name = relations.GetCountryName(countryId);
        var allies = relations.GetAlliesNames(countryId);
        var enemies = relations.GetEnemiesOf(countryId);
        return (relations.IsAlone(countryId), enemies.Count > 0) switch
        {
            (true, false) => Compose("diplomacy/ID_AI_OFFER_ALLY_ALONE_DESC", name),
            (true, true) => Compose("diplomacy/ID_AI_OFFER_ALLY_ALONE_WITH_WARS_DESC", name, relations.GetNames(enemies)),
            (false, false) => Compose("diplomacy/ID_AI_OFFER_ALLY_ALLIANCE_DESC", name, allies),
            (false, true) => Compose("diplomacy/ID_AI_OFFER_ALLY_ALLIANCE_WITH_WARS_DESC", name, allies, relations.GetNames(enemies)),
        };
    }

    private string DescribeWar(IPendingAllyWarInfo war, WarCost cost, bool canJoin)
    {
        var ally = relations.GetCountryName(war.aggressorCountryId);
        var victim = relations.GetCountryName(war.victimCountryId);
        if (!canJoin)
            return Compose("diplomacy/ID_ALLY_STARTED_WAR_NO_READINESS_DESC", ally, victim);
        var variant = cost.readinessChange == 0 ? "_WITHOUT_READINESS" : "";
        var amount = cost.shown.ToText(interpreter);
        return relations.IsAlone(war.victimCountryId)
            ? Compose("diplomacy/ID_ALLY_STARTED_WAR_ALONE_COUNTRY_DESC" + variant, ally, victim, amount)
            : Compose("diplomacy/ID_ALLY_STARTED_WAR_ALLIANCE_DESC" + variant,
                ally, victim, relations.GetAlliesNames(war.victimCountryId), amount);
    }

    private string Compose(string term, params object[] values) =>
        string.Format(CultureInfo.InvariantCulture, interpreter.Translate(term), values);
}
