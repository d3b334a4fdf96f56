using static MapRoom.World.DiplomacyAction;

namespace MapRoom.Diplomacy;

/// <summary>Which actions the user is offered for a country, and which of them he can start.</summary>
internal sealed class DiplomacyActionsMenu(
    ICountriesRelationsProvider relations, IUserDiplomacyActionsAplicator actionsAplicator, IResourcesPaymentTransaction resources)
{
    public IReadOnlyList<IDiplomacyActionInfo> ListFor(DiplomacyInfoType tabType, int countryId) =>
        [.. GetActions(GetRelation(tabType, countryId)).Select(action => Describe(action, countryId))];

    private CountriesRelations GetRelation(DiplomacyInfoType tabType, int countryId) => tabType switch
    {
        DiplomacyInfoType.All when countryId == UserDiplomacyInfoProvider.NoCountry => CountriesRelations.None,
        DiplomacyInfoType.All => relations.GetCountryDiplomacy(countryId).GetRelationTo(relations.GetUserDiplomacy()),
        DiplomacyInfoType.Allies => CountriesRelations.Ally,
        DiplomacyInfoType.Enemies => CountriesRelations.Enemy,
        DiplomacyInfoType.Truces => CountriesRelations.Truce,
        _ => throw new ArgumentException($"Unknown type of tab in diplomacy view: {tabType}"),
    };

    private static DiplomacyAction[] GetActions(CountriesRelations relation) => relation switch
    {
        CountriesRelations.Neutral => [OfferAlliance, StartWar, Espionage, Sabotage, Propaganda],
        CountriesRelations.Ally => [OfferResources, OfferDivisions, RequestResources, RequestDivisions, LeaveAlliance],
        CountriesRelations.Enemy => [OfferTruce, Espionage, Attempt, Sabotage, Propaganda],
        CountriesRelations.Truce => [OfferPeace, StartWar, Espionage, Sabotage, Propaganda],
        _ => [],
    };

    private DiplomacyActionInfo Describe(DiplomacyAction action, int countryId)
    {
        var hasTarget = countryId != UserDiplomacyInfoProvider.NoCountry && IsPossible(action, countryId);
        var blockTurns = hasTarget && GetOfferedRelation(action) is { } offered
            ? actionsAplicator.GetCurrentTurnsBlocked(relations.userCountryId, countryId, offered)
            : DiplomacyBlocksProvider.NotBlocked;
        var canStart = hasTarget && actionsAplicator.IsEnoughPointsFor(action);
        return new(action, actionsAplicator.GetPriceFor(action), blockTurns, hasTarget, canStart);
    }

    private bool IsPossible(DiplomacyAction action, int countryId) => action switch
    {
        StartWar or OfferTruce or OfferPeace or LeaveAlliance => relations.isDiplomacyActive,
        OfferAlliance => relations.isDiplomacyActive && (IsAlone(relations.userCountryId) || IsAlone(countryId)),
        OfferResources => resources.availableResourcesAmount > 0,
        OfferDivisions or RequestResources or RequestDivisions => true,
        _ => false,
    };

    private bool IsAlone(int countryId) => relations.GetAllianceWith(countryId).isEmpty;

    private static CountriesRelations? GetOfferedRelation(DiplomacyAction action) => action switch
    {
        OfferTruce => CountriesRelations.Truce,
        OfferPeace => CountriesRelations.Neutral,
        OfferAlliance => CountriesRelations.Ally,
        _ => null,
    };

    private sealed record DiplomacyActionInfo(
        DiplomacyAction actionType, int price, int blockTurns, bool hasTarget, bool isEnoughDiplomacyPoints)
        : IDiplomacyActionInfo;
}
