namespace MapRoom.Diplomacy;

public sealed class DiplomacyModel(
    IResourcesPaymentTransaction resources, IPlayersRepository players, IDiplomacyInfoProvider info, IDiplomacyAICalculator aiCalculator)
    : BaseObject, IDiplomacyModel
{
    public event ResourcesAmountChanged? OnResourcesAmountChanged;
    public event DiplomacyRelationChanged? OnRelationChanged;

    public event DiplomacyPointsAmountChanged OnDiplomacyPointsAmountChanged
    {
        add => info.OnDiplomacyPointsAmountChanged += value;
        remove => info.OnDiplomacyPointsAmountChanged -= value;
    }

    public int userCountryId => info.userCountryId;

    public int availableResourcesAmount => resources.availableResourcesAmount;

    public int currentDiplomacyPoints => info.currentDiplomacyPoints;

    public int maxDiplomacyPoints => info.maxDiplomacyPoints;

    public Sprite? ownerCountryFlag => info.ownerCountryFlag;

    public void StartWarWith(int countryId)
    {
        PayFor(DiplomacyAction.StartWar);
        info.ChangeUserRelations(CountriesRelations.Enemy, countryId, turns: -1);
        OnRelationChanged?.Invoke();
    }

    public void ExitAlliance(bool forPoints)
    {
        if (forPoints)
            PayFor(DiplomacyAction.LeaveAlliance);
        info.UserExitAlliance();
        OnRelationChanged?.Invoke();
    }

    public bool OfferAcceptableAction(int countryId, DiplomacyAction action, CountriesRelations relations, int turns, bool changeRelations)
    {
        PayFor(action);
        var accepted = CalculateAcceptionFor(countryId, action);
        if (!accepted)
            info.BlockUserAction(countryId, relations);
        else if (changeRelations)
            info.ChangeUserRelations(relations, countryId, turns);
        OnRelationChanged?.Invoke();
        return accepted;
    }

    public void GiveResources(int countryId, int resourcesAmount)
    {
        PayFor(DiplomacyAction.OfferResources);
        TransferResources(GetPlayer(countryId)!, resourcesAmount);
        OnResourcesAmountChanged?.Invoke(availableResourcesAmount);
        UpdatePlayersRatings();
    }

    public (bool accepted, string allyName, int finalAmount) RequestResourcesFromAllies(int resourcesAmount)
    {
        PayFor(DiplomacyAction.RequestResources);
        var giver = GetUserAlliesSortedByRatingIds().Select(allyId => GetPlayer(allyId)!).FirstOrDefault(AgreesToGiveResources);
        if (giver == null)
            return (false, "", 0);
        var given = Math.Min(resourcesAmount, giver.availableResources);
        TransferResources(giver, -given);
        UpdatePlayersRatings();
        return (true, giver.country.localizedName, given);
    }

    public void BuyMoreResources() => resources.IncreaseResourcesAmount(increased =>
    {
        if (increased)
            OnResourcesAmountChanged?.Invoke(availableResourcesAmount);
    });

    public int RandomBetween(int min, int max) => aiCalculator.GetRandomBetween(min, max);

    public bool CalculateAcceptionFor(int countryId, DiplomacyAction diplomacyAction) =>
        aiCalculator.CalculateAcceptionFor(countryId, diplomacyAction);

    public IPlayer? GetPlayer(int countryId) => players.GetPlayerByCountryId(countryId);

    public void UpdatePlayersRatings() => info.UpdatePlayersRatings();

    public IReadOnlyList<IDiplomacyCountryInfo> GetCountriesInfoFor(DiplomacyInfoType tabType) => info.GetCountriesInfoFor(tabType);

    public IReadOnlyList<IDiplomacyActionInfo> GetActionsInfoFor(DiplomacyInfoType tabType, int countryId) =>
        info.GetActionsInfoFor(tabType, countryId);

    public bool IsUserInTruceWithCountry(int countryId) => info.IsUserInTruceWithCountry(countryId);

    public int GetUserTruceDuration(int countryId) => info.GetUserTruceDuration(countryId);

    public int GetStrongestUserAllyId() => info.GetStrongestUserAllyId();

    public IEnumerable<int> GetUserAlliesSortedByRatingIds() => info.GetUserAlliesSortedByRatingIds();

    public bool IsUserInAlliance() => info.IsUserInAlliance();

    public bool IsCountryInAlliance(int countryId) => info.IsCountryInAlliance(countryId);

    public string GetCountryName(int countryId) => info.GetCountryName(countryId);

    public string GetUserAlliesNames() => info.GetUserAlliesNames();

    public string GetAlliesNames(int countryId) => info.GetAlliesNames(countryId);

    public string GetAlliesOfCountryNotInTruceWithUserNames(int countryId) => info.GetAlliesOfCountryNotInTruceWithUserNames(countryId);

    public string GetAlliesOfUserNotInTruceWithCountryNames(int countryId) => info.GetAlliesOfUserNotInTruceWithCountryNames(countryId);

    public void PayFor(DiplomacyAction diplomacyAction) => info.PayFor(diplomacyAction);

    private bool AgreesToGiveResources(IPlayer ally) =>
        ally.availableResources > 0 && CalculateAcceptionFor(ally.country.id, DiplomacyAction.RequestResources);

    private void TransferResources(IPlayer ally, int amountFromUser)
    {
        resources.PerformPayment(amountFromUser);
        ally.availableResources += amountFromUser;
    }
}
