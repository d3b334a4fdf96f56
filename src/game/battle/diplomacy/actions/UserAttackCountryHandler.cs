using MapRoom.Commands;

namespace MapRoom.Diplomacy;

public sealed class UserAttackCountryHandler : BaseObject, IUserAttackCountryHandler, IBattleProgressSaveEvent
{
    private readonly IBattle _battle;
    private readonly ICountriesRelationsProvider _relationsProvider;
    private readonly IFatigueFactorsRepository _fatigueFactorsRepository;
    private readonly IGuiEngine _guiEngine;
    private readonly IInterpreter _interpreter;
    private readonly IPendingAlliesWarsInfoProvider _alliesWars;

    public UserAttackCountryHandler(
        IBattle battle,
        ICountriesRelationsProvider relationsProvider,
        IFatigueFactorsRepository fatigueFactorsRepository,
        IGuiEngine guiEngine,
        IInterpreter interpreter,
        IPendingAlliesWarsInfoProvider alliesWars,
        IEnumerable<IUserAttackEventProvider> userAttackEventProviders)
    {
        _battle = battle;
        _relationsProvider = relationsProvider;
        _fatigueFactorsRepository = fatigueFactorsRepository;
        _guiEngine = guiEngine;
        _interpreter = interpreter;
        _alliesWars = alliesWars;
        foreach (var provider in userAttackEventProviders)
            provider.OnUserAttackedProvince += OnUserAttackCountry;
    }

    public event UserAttackCountryMessageShownDelegate? OnStartWarQuestionShown;
    public event UserAttackCountryMessageShownDelegate? OnNoReadinessMessageShown;
    public event UserStartWarByAttackDelegate? OnUserStartWar;
    public event BattleProgressSaveEventRaisedDelegate? OnRaised;

    private int userCountryId => _battle.userPlayer.country.id;

    private void OnUserAttackCountry(int attackedProvinceId, CommandWarningClosedDelegate closedCallback)
    {
        var ownerId = _battle.GetProvinceOwnerId(attackedProvinceId);
        if (_battle.AreInEnemiesRelations(userCountryId, ownerId))
        {
            closedCallback(ignored: true);
            return;
        }
        var cost = WarCost.Of(_fatigueFactorsRepository, userCountryId, ownerId);
        if (_battle.userPlayer.readiness + cost.readinessChange > 0)
            ShowStartWarQuestion(ownerId, cost, closedCallback);
        else
            ShowNotEnoughReadinessMessage(ownerId, closedCallback);
    }

    private void ShowStartWarQuestion(int attackedCountryId, WarCost cost, CommandWarningClosedDelegate closedCallback)
    {
        var (key, parameters) = GetQuestion(attackedCountryId);
        if (cost.shown > 0)
            parameters.Add(cost.shown.ToText(_interpreter));
        else
            key += "_WITHOUT_READINESS";
        _guiEngine.ShowQuestionDialog(key, localizeQuestion: true, accepted => closedCallback(accepted && StartWarWith(attackedCountryId)),
            [.. parameters]);
        OnStartWarQuestionShown?.Invoke();
    }

    private (string key, List<string> parameters) GetQuestion(int attackedCountryId)
    {
        var attacked = _relationsProvider.GetCountryDiplomacy(attackedCountryId);
        var name = attacked.country.localizedName;
        if (attacked.IsInTruceWith(userCountryId))
            return ("diplomacy/ID_START_WAR_WHILE_TRUCE_MESSAGE", [name, attacked.GetTruceWith(userCountryId).turnsTillEnd.ToText()]);
        return attacked.alliance.isEmpty
            ? ("diplomacy/ID_START_WAR_BY_FORCE_QUESTION", [name])
            : ("diplomacy/ID_START_WAR_WITH_ALLIANCE_MESSAGE", [name, _relationsProvider.GetAlliesNames(attackedCountryId)]);
    }

    /// <summary>False where relations cannot change: then there must be no attack either.</summary>
    private bool StartWarWith(int countryId)
    {
        var relation = _relationsProvider.GetCountriesRelations(userCountryId, countryId, includeDestroyedCountries: false);
        if (relation == CountriesRelations.WaitingNeutral)
            _alliesWars.JoinWarsAgainst(countryId);
        if (!_battle.AreInEnemiesRelations(userCountryId, countryId))
            _relationsProvider.ChangeRelations(userCountryId, countryId, CountriesRelations.Enemy, turns: -1);
        if (!_battle.AreInEnemiesRelations(userCountryId, countryId))
            return false;
        OnUserStartWar?.Invoke(countryId);
        OnRaised?.Invoke();
        return true;
    }

    private void ShowNotEnoughReadinessMessage(int attackedCountryId, CommandWarningClosedDelegate closedCallback)
    {
        _guiEngine.ShowMessageDialog(
            "diplomacy/ID_NOT_ENOUGH_READINESS_TO_START_WAR_MESSAGE",
            localizeMessage: true,
            () => closedCallback(ignored: false),
            _relationsProvider.GetCountryName(attackedCountryId));
        OnNoReadinessMessageShown?.Invoke();
    }
}
