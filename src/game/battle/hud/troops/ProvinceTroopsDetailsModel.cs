using MapRoom.Diplomacy;

namespace MapRoom.Hud;

/// <summary>Tells which units the selected province shows.</summary>
public sealed class ProvinceTroopsDetailsModel : BaseObject, IProvinceTroopsDetailsModel
{
    private readonly IBattle _battle;
    private readonly ISelectedProvince _selectedProvince;
    private readonly IProvinceInfoAccessProvider _provinceInfoAccessProvider;
    private readonly IUnitDetailsView _unitDetailsView;
    private readonly ILendedDivisionsController _lendedDivisionsController;

    public ProvinceTroopsDetailsModel(
        IBattle battle,
        ISelectedProvince selectedProvince,
        IProvinceInfoAccessProvider provinceInfoAccessProvider,
        IUnitDetailsView unitDetailsView,
        ILendedDivisionsController lendedDivisionsController)
    {
        _battle = battle;
        _selectedProvince = selectedProvince;
        _provinceInfoAccessProvider = provinceInfoAccessProvider;
        _unitDetailsView = unitDetailsView;
        _lendedDivisionsController = lendedDivisionsController;
        battle.OnCurrentPlayerChanged += HideTroopsDetails;
        selectedProvince.OnStateChanged += ShowTroopsDetails;
        selectedProvince.OnSelectionCancelled += _ => HideTroopsDetails();
    }

    public event TroopsSelectedDelegate? OnTroopsSelected;
    public event TroopsSelectionCancelledDelegate? OnTroopsSelectionCancelled;

    public void ShowUnitParameters(int unitId)
    {
        if (_battle.GetProvinceTroops(_selectedProvince.id)?.GetUnitBy(unitId) is not { } unit)
            return;
        var owner = _battle.GetPlayer(_battle.GetProvinceOwnerId(_selectedProvince.id));
        _unitDetailsView.ShowFor(unit, owner?.country.GetFlag(CountryFlag.Corner), allowReleaseUnit: owner == _battle.currentPlayer);
    }

    public void CancelSelection() => _selectedProvince.Clear();

    private void ShowTroopsDetails()
    {
        var troops = _battle.GetProvinceTroops(_selectedProvince.id);
        if (troops == null || troops.GetUnitsTotal(_selectedProvince.activeTroopsBranch) == 0)
            HideTroopsDetails();
        else if (_provinceInfoAccessProvider.UserCanWatchTroopsDetailsAt(_selectedProvince.id))
            OnTroopsSelected?.Invoke(GetDetailedInfo(troops, _selectedProvince.activeTroopsBranch));
        else
            OnTroopsSelected?.Invoke(null);
    }

    private void HideTroopsDetails() => OnTroopsSelectionCancelled?.Invoke();

    private ProvinceTroopsDetailedInfo GetDetailedInfo(IPlayerArmyTroops troops, TroopsBranch branch)
    {
        var info = new ProvinceTroopsDetailedInfo();
        for (var i = 0; i < troops.GetUnitsTotal(branch); i++)
        {
            var unit = troops.GetUnitAt(i, branch);
            var isLended = _lendedDivisionsController.IsLended(unit.id);
            info.AddUnit(new ProvinceTroopsUnitDetailedInfo(unit.id, unit.type, unit.os, unit.osFraction, isLended), unit.state);
        }
        return info;
    }
}
