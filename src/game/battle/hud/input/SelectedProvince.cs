using MapRoom.BattleView;
using MapRoom.Commands;

namespace MapRoom.Hud;

/// <summary>Decides what a click on the map means, and shows on the map what is selected and where it can go.</summary>
public sealed class SelectedProvince : BaseObject, ISelectedProvince
{
    private const int NoProvince = -1;

    private static readonly Rgba SelectionColor = new(1, 1, 1, 0.25f);
    private static readonly Rgba DestinationsColor = new(116 / 255f, 153 / 255f, 3 / 255f, 0.6f);
    private static readonly Rgba RangesColor = new(0, 1, 0, 0.25f);
    private static readonly Rgba ProtectedAreasColor = new(1, 0, 0, 0.25f);

    private readonly IUserTroopsMover _troopsMover;
    private readonly IProvincesColorScheme _colorScheme;
    private readonly IRangesRenderer _rangesRenderer;
    private ITroopsPossibleDestinations? _troopsPossibleDestinations;

    public SelectedProvince(IUserTroopsMover troopsMover, IProvincesColorScheme colorScheme, IRangesRenderer rangesRenderer)
    {
        (_troopsMover, _colorScheme, _rangesRenderer) = (troopsMover, colorScheme, rangesRenderer);
        troopsMover.OnTroopsMoveCancelled += MoveCancelled;
    }

    public event SelectedProvinceStateChangedDelegate? OnStateChanged;
    public event ProvinceUnitsSelectedDelegate? OnUnitsSelected;
    public event ProvinceSelectionCancelled? OnSelectionCancelled;

    public int id { get; private set; } = NoProvince;

    public TroopsBranch activeTroopsBranch { get; private set; } = TroopsBranch.Land;

    public void SwitchTo(int provinceId)
    {
        Clear();
        if (_troopsMover.GetAvailableTroopsBranches(provinceId) is [var branch, ..])
            SwitchTo(provinceId, branch);
    }

    public void SwitchTo(int provinceId, TroopsBranch troopsBranch)
    {
        Clear();
        id = provinceId;
        activeTroopsBranch = troopsBranch;
        _colorScheme.SetProvinceColor(provinceId, SelectionColor);
        ShowDestinations();
        OnUnitsSelected?.Invoke(provinceId);
        OnStateChanged?.Invoke();
    }

    public void HandleNewProvinceSelectionAttempt(int provinceId)
    {
        if (provinceId < 0)
            Clear();
        else if (provinceId == id)
            SwitchToNextBranch();
        else if (id >= 0 && _troopsMover.CanPerformMove(id, provinceId, activeTroopsBranch))
            TryMoveActiveTroopsTo(provinceId);
        else
            SwitchTo(provinceId);
    }

    public void Clear()
    {
        if (id < 0)
            return;
        var provinceId = id;
        HideDestinations();
        _colorScheme.ResetProvinceColor(provinceId);
        id = NoProvince;
        activeTroopsBranch = TroopsBranch.Land;
        OnSelectionCancelled?.Invoke(provinceId);
    }

    public bool CanBeChangedTo(int provinceId) => _troopsMover.CanAddMoveFrom(provinceId, activeTroopsBranch);

    public void TryMoveActiveTroopsTo(int provinceId)
    {
        var sourceProvinceId = id;
        _troopsMover.AddTroopsCommand(sourceProvinceId, provinceId, activeTroopsBranch, command => FinishMove(sourceProvinceId, command));
    }

    /// <summary>The callback may come after dialogs, when the selection has already changed.</summary>
    private void FinishMove(int sourceProvinceId, IBattleCommand? command)
    {
        if (sourceProvinceId != id)
            return;
        HideDestinations();
        if (command == null)
            ShowDestinations();
        else
            OnStateChanged?.Invoke();
    }

    private void MoveCancelled(IBattleCommand command)
    {
        if (command.sourceProvinceId < 0 || command.sourceProvinceId != id)
            return;
        ShowDestinations();
        OnStateChanged?.Invoke();
    }

    private void SwitchToNextBranch()
    {
        var branches = _troopsMover.GetAvailableTroopsBranches(id);
        var next = branches.ToList().IndexOf(activeTroopsBranch) + 1;
        if (next >= branches.Count)
        {
            Clear();
            return;
        }
        activeTroopsBranch = branches[next];
        HideDestinations();
        ShowDestinations();
        OnStateChanged?.Invoke();
        OnUnitsSelected?.Invoke(id);
    }

    private void ShowDestinations()
    {
        _troopsPossibleDestinations = _troopsMover.GetTroopsPossibleDestinations(id, activeTroopsBranch);
        if (_troopsPossibleDestinations != null)
        {
            ColourDestinations(_troopsPossibleDestinations.provincesIds);
            _rangesRenderer.ShowRanges(id, _troopsPossibleDestinations.ranges, RangesColor);
        }
        foreach (var area in _troopsMover.GetProtectedAreas(id, activeTroopsBranch) ?? [])
            _rangesRenderer.ShowRanges(area.centerProvinceId, area.ranges, ProtectedAreasColor);
    }

    /// <summary>The user may make room in a full province first, so it is shown too, but not as open.</summary>
    private void ColourDestinations(IReadOnlyList<int> provinces)
    {
        var full = provinces.Where(provinceId => !_troopsMover.CanPerformMove(id, provinceId, activeTroopsBranch)).ToList();
        _colorScheme.SetProvincesColors(provinces, DestinationsColor);
        _colorScheme.SetProvincesColors(full, IProvincesColorScheme.FullProvinceColor);
    }

    private void HideDestinations()
    {
        if (_troopsPossibleDestinations != null)
            _colorScheme.ResetProvincesColors(_troopsPossibleDestinations.provincesIds);
        _troopsPossibleDestinations = null;
        _rangesRenderer.HideAllRanges();
    }
}
