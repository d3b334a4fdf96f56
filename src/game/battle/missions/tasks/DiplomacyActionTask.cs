using MapRoom.Diplomacy;

namespace MapRoom.Missions;

/// <summary>A diplomatic action of the player succeeds, with one country or with any.</summary>
public sealed class DiplomacyActionTask : Task<DiplomacyActionTaskParameters>
{
    private readonly ICountriesRelationsProvider _relationsProvider;
    private bool _isConditionPerformed;

    public DiplomacyActionTask(
        ITaskInfo<DiplomacyActionTaskParameters> info, IDiplomacyController diplomacyController,
        ICountriesRelationsProvider relationsProvider, IUserAttackCountryHandler userAttackCountryHandler) : base(info)
    {
        _relationsProvider = relationsProvider;
        diplomacyController.OnDiplomacyActionPerformed += OnActionPerformed;
        userAttackCountryHandler.OnUserStartWar += countryId => OnActionPerformed(DiplomacyAction.StartWar, countryId);
        UpdateCounter();
    }

    public override bool isLost =>
        !_isConditionPerformed && parameters.countryId is { } countryId && RelationsTo(countryId) == CountriesRelations.None;

    private bool needsAlly => parameters.action is DiplomacyAction.LeaveAlliance or DiplomacyAction.OfferResources
        or DiplomacyAction.OfferDivisions or DiplomacyAction.RequestResources or DiplomacyAction.RequestDivisions;

    public override bool IsConditionPerformed() => _isConditionPerformed;

    public override bool CheckForFeasibility() => parameters.countryId is { } countryId
        ? IsPossibleWith(RelationsTo(countryId))
        : IsPossibleWithAnybody(_relationsProvider.GetUserDiplomacy());

    protected override int GetCurrentCounter() => _isConditionPerformed ? 0 : 1;

    protected override string GetCustomFullDescription() => shortDescription;

    protected override void DoCustomSaveTo(BinaryWriter writer) => writer.Write(_isConditionPerformed);

    protected override void DoCustomRestoreFrom(BinaryReader reader) => _isConditionPerformed = reader.ReadBoolean();

    private CountriesRelations RelationsTo(int countryId) =>
        _relationsProvider.GetCountriesRelations(_relationsProvider.userCountryId, countryId, includeDestroyedCountries: false);

    private bool IsPossibleWith(CountriesRelations relations) => parameters.action switch
    {
        DiplomacyAction.StartWar => relations is CountriesRelations.Ally or CountriesRelations.Neutral,
        DiplomacyAction.OfferTruce => relations is CountriesRelations.Enemy,
        DiplomacyAction.OfferPeace => relations is CountriesRelations.Enemy or CountriesRelations.Truce,
        DiplomacyAction.OfferAlliance => relations is not (CountriesRelations.Ally or CountriesRelations.None),
        _ => needsAlly && relations is CountriesRelations.Ally,
    };

    private bool IsPossibleWithAnybody(ICountryDiplomacy user) => parameters.action switch
    {
        DiplomacyAction.StartWar => !user.alliance.isEmpty || KnowsNeutralCountry(user),
        DiplomacyAction.OfferTruce => user.alliance.hasEnemies,
        DiplomacyAction.OfferPeace => user.alliance.hasEnemies || user.truceCountries.Count > 0,
        DiplomacyAction.OfferAlliance => user.alliance.hasEnemies || user.truceCountries.Count > 0 || KnowsNeutralCountry(user),
        _ => needsAlly && !user.alliance.isEmpty,
    };

    private bool KnowsNeutralCountry(ICountryDiplomacy user) =>
        _relationsProvider.allCountriesDiplomacies.Any(other => user.GetRelationTo(other) == CountriesRelations.Neutral);

    /// <summary>An alliance is left as a whole, whichever of its members was chosen in the window.</summary>
    private bool IsMeant(int countryId) => parameters.countryId is not { } named || named == countryId
        || (parameters.action == DiplomacyAction.LeaveAlliance && _relationsProvider.GetAllianceWith(countryId).Contains(named));

    private void OnActionPerformed(DiplomacyAction action, int countryId)
    {
        if (action != parameters.action || !IsMeant(countryId))
            return;
        _isConditionPerformed = true;
        TaskStateUpdated();
    }
}
