/*
 * Holds the selected province with its active troops branch and turns clicks into a new selection,
 * a change of branch, a move or a cancelled selection. IUserTroopsMover tells which branches and
 * destinations are possible and creates the commands, while the marks and ranges show the answer
 * on the map. A negative id means that nothing is selected. Moves end in FinishMove, possibly much
 * later, so it compares the source with the current selection before it touches the map.
 */
using MapRoom.BattleView;
using MapRoom.Commands;

namespace MapRoom.Hud;

/// <summary>Decides what a click on the map means, and shows on the map what is selected and where it can go.</summary>
public sealed class SelectedProvince : BaseObject, ISelectedProvince
{
    private const int NoProvince = -1;

    private readonly IUserTroopsMover _troopsMover;
    private readonly IProvincesMarks _marks;
    private readonly IRangesRenderer _rangesRenderer;
    private readonly InputService _input;
    /// <summary>
    /// Remembers what ShowDestinations marked, so that HideDestinations unmarks those same
    /// provinces even if the mover would list others by now.
    /// </summary>
    private ITroopsPossibleDestinations? _troopsPossibleDestinations;

    public SelectedProvince(IUserTroopsMover troopsMover, IProvincesMarks marks, IRangesRenderer rangesRenderer, InputService input)
    {
        (_troopsMover, _marks, _rangesRenderer, _input) = (troopsMover, marks, rangesRenderer, input);
        troopsMover.OnTroopsMoveCancelled += MoveCancelled;
    }

    public event SelectedProvinceStateChangedDelegate? OnStateChanged;
    public event ProvinceUnitsSelectedDelegate? OnUnitsSelected;
    public event ProvinceSelectionCancelled? OnSelectionCancelled;

    public int id { get; private set; } = NoProvince;

    public TroopsBranch activeTroopsBranch { get; private set; } = TroopsBranch.Land;

    public void SwitchTo(int provinceId)
    {
        // Clears even when the new province has no branch to offer, which then leaves nothing
        // selected. The second Clear, in the other overload, returns early, so the cancellation is
        // raised once.
        Clear();
        if (_troopsMover.GetAvailableTroopsBranches(provinceId) is [var branch, ..])
            SwitchTo(provinceId, branch);
    }

    public void SwitchTo(int provinceId, TroopsBranch troopsBranch)
    {
        Clear();
        id = provinceId;
        activeTroopsBranch = troopsBranch;
        ShowDestinations();
        OnUnitsSelected?.Invoke(provinceId);
        OnStateChanged?.Invoke();
    }

    public void HandleNewProvinceSelectionAttempt(int provinceId)
    {
        // The order of the cases matters. With province 5 selected, a click on 5 goes to its next
        // branch, a click on 8 moves the troops if the move is possible and otherwise selects 8,
        // and -1 clears the selection.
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
        // The id is reset before the event, so listeners already see an empty selection and get
        // the old province as the argument.
        var provinceId = id;
        HideDestinations();
        id = NoProvince;
        activeTroopsBranch = TroopsBranch.Land;
        OnSelectionCancelled?.Invoke(provinceId);
    }

    /// <summary>
    /// Depends on the active branch, which is Land while nothing is selected; a province with idle
    /// units in other branches only is refused then.
    /// </summary>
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
        // After a successful move the marks stay hidden, since a province with a queued command
        // cannot start another. After a null command they are built again from the current state.
        HideDestinations();
        if (command == null)
        {
            ShowDestinations();
            return;
        }
        _input.WaitUntilSeen(InputService.DoubleClickSeconds); // a double click would select the target
        OnStateChanged?.Invoke();
    }

    private void MoveCancelled(IBattleCommand command)
    {
        // The check for a negative source keeps a command without a source province from matching
        // the empty selection, where both ids could be -1.
        if (command.sourceProvinceId < 0 || command.sourceProvinceId != id)
            return;
        ShowDestinations();
        OnStateChanged?.Invoke();
    }

    private void SwitchToNextBranch()
    {
        var branches = _troopsMover.GetAvailableTroopsBranches(id);
        // With two branches and the second active, the index 1 gives next = 2, which equals the
        // count and clears the selection. An active branch that is not listed gives -1 and so
        // starts again at 0.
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
            MarkDestinations(_troopsPossibleDestinations.provincesIds);
            _rangesRenderer.ShowRanges(id, _troopsPossibleDestinations.ranges, isWarning: false);
        }
        // Both queries return null for a province that cannot start a move; the fallback to an
        // empty list then shows no warnings.
        foreach (var area in _troopsMover.GetProtectedAreas(id, activeTroopsBranch) ?? [])
            _rangesRenderer.ShowRanges(area.centerProvinceId, area.ranges, isWarning: true);
    }

    /// <summary>The user may make room in a full province first, so it is shown too, but not as open.</summary>
    private void MarkDestinations(IReadOnlyList<int> provinces)
    {
        var full = provinces.Where(provinceId => !_troopsMover.CanPerformMove(id, provinceId, activeTroopsBranch)).ToList();
        _marks.Mark(provinces, ProvinceMark.Destination);
        _marks.Mark(full, ProvinceMark.FullDestination);
    }

    private void HideDestinations()
    {
        if (_troopsPossibleDestinations != null)
            _marks.Unmark(_troopsPossibleDestinations.provincesIds);
        _troopsPossibleDestinations = null;
        _rangesRenderer.HideAllRanges();
    }
}
