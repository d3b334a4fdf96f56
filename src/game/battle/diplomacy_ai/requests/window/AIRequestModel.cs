using MapRoom.Diplomacy;

namespace MapRoom.DiplomacyAi;

public abstract class AIRequestModel(
    DiplomacyAction agreeAction, IUserDiplomacyActionsAplicator payer, ICountriesRelationsProvider relations)
    : BaseObject, IAIRequestModel
{
    public int availableDiplomacyPoints => payer.currentDiplomacyPoints;

    public bool IsRequestValid(int requestCountryId) => relations.OfUserTo(requestCountryId) == CountriesRelations.Ally;

    public DiplomacyRequestInfo GetInfoFor(int requestCountryId) =>
        new(GetCountryName(requestCountryId), payer.GetPriceFor(agreeAction), payer.IsEnoughPointsFor(agreeAction));

    public string GetCountryName(int requestCountryId) => relations.GetCountryName(requestCountryId);

    protected void Pay() => payer.PayFor(agreeAction);
}
