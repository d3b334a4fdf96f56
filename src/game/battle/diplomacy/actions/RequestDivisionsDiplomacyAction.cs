namespace MapRoom.Diplomacy;

/// <summary>Asks the allies who have divisions on the user's border, the strongest first, until one agrees.</summary>
public sealed class RequestDivisionsDiplomacyAction(
    IDiplomacyModel model,
    ILendedDivisionsDistributor distributor,
    ILendedDivisionsController leases,
    AllyDivisionsPicker picker,
    IDiplomacyHelpersController dialogs,
    IProvincesLocalizator provincesLocalizator) : BaseDiplomacyAction(DiplomacyAction.RequestDivisions), IRequestDivisionsDiplomacyAction
{
    public event ShowingRequestResultDelegate? OnShowingResult;

    public override void Perform(int countryId, DiplomacyActionPerformed? performedCallback)
    {
        var ableAllies = model.GetUserAlliesSortedByRatingIds().Where(allyId => GetDivisionsOf(allyId).Count > 0).ToList();
        if (distributor.GetEmptySlots(model.userCountryId) <= 0)
            dialogs.ShowMessagePopup("diplomacy/ID_REQUETS_DIVISIONS_NO_PLACE", [], onDialogClosed: null);
        else if (ableAllies.Count == 0)
            dialogs.ShowMessagePopup("diplomacy/ID_REQUETS_DIVISIONS_NO_NEIGHBOUR_DIVISIONS", [], onDialogClosed: null);
        else
            Ask(ableAllies, performedCallback);
    }

    private IReadOnlyDictionary<int, IReadOnlyList<IPlayerArmyTroopsUnit>> GetDivisionsOf(int allyId) =>
        distributor.GetAvailableDivisionsToLend(allyId, model.userCountryId).WithoutBorrowed(leases);

    private void Ask(List<int> allies, DiplomacyActionPerformed? performedCallback)
    {
        var lenderIndex = allies.FindIndex(allyId => model.CalculateAcceptionFor(allyId, type));
        if (lenderIndex >= 0)
            BorrowFrom(allies[lenderIndex]);
        else
            ShowRequestDivisionsProcess(success: false, ShowRefusal);
        performedCallback?.Invoke(lenderIndex >= 0);
    }

    private void BorrowFrom(int allyId)
    {
        var user = model.GetPlayer(model.userCountryId)!;
        var ally = model.GetPlayer(allyId)!;
        var (provinceId, units, turns) = picker.Pick(ally, GetDivisionsOf(allyId), distributor.GetEmptySlots(model.userCountryId));
        var provinces = distributor.PlaceLendedDivisions(user, ally, provinceId, units, turns);
        ShowRequestDivisionsProcess(success: true, () => ShowLoan(allyId, turns, provinces));
    }

    private void ShowRequestDivisionsProcess(bool success, DiplomacyWaitingFinished showResult)
    {
        model.PayFor(type);
        PlaySound();
        dialogs.ShowWaiting(type, model.userCountryId, model.GetSpeakingAllyId(), success, showResult);
    }

    private void ShowLoan(int allyId, int turns, IEnumerable<int> provinces)
    {
        var places = string.Join(", ", provinces.Select(provincesLocalizator.GetProvinceName));
        dialogs.ShowMessagePopup(
            "diplomacy/ID_REQUEST_DIVISIONS_AGREE_RESULT", [model.GetCountryName(allyId), turns.ToText(), places], UpdateView);
        OnShowingResult?.Invoke();
    }

    private void ShowRefusal() => dialogs.ShowMessagePopup("diplomacy/ID_REQUEST_DIVISIONS_REFUSE_RESULT", [], UpdateView);
}
