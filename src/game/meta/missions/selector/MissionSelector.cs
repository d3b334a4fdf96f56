/*
 * Runs the mission window: it fills the view from the model and sends the player's clicks back.
 * Show stores the scenario and fills the window; Connect wires the view to the model and the
 * output. Every handler reads _scenarioId when it runs, so one connected view can serve a
 * different scenario at each Show. The selection is kept in the view and read from there.
 */
namespace MapRoom.Meta;

public sealed class MissionSelector : BaseObject, IMissionSelector, IDisposable
{
    private readonly ISelectMissionModel _model;
    private readonly IMissionSelectorOutput _output;
    private readonly LazyWindow<ISelectMissionView> _window;
    private string _scenarioId = "";
    /// <summary>
    /// Kept from Show, because the play button is set again after each change of country and after
    /// an unlock.
    /// </summary>
    private bool _gameCanBeStarted;

    public MissionSelector(IGuiWidgetLoader guiWidgetLoader, ISelectMissionModel model, IMissionSelectorOutput output)
    {
        (_model, _output) = (model, output);
        _window = new LazyWindow<ISelectMissionView>(guiWidgetLoader, "prefabs/ui/widget/select_task", Connect);
    }

    public event PlaySoundsDelegate? OnCountryClick;
    public event PlaySoundsDelegate? OnTaskClick;
    public event PlaySoundsDelegate? OnStartMissionClick;
    public event CountryInfoViewRequested? OnCountryInfoViewRequested;

    public void Show(string scenarioId, bool gameCanBeStarted)
    {
        // Both fields are set before the window is used, since ShowMissions reads them.
        _scenarioId = scenarioId;
        _gameCanBeStarted = gameCanBeStarted;
        _window.Use(view =>
        {
            // The countries go in first: ShowMissions asks the view which of them is selected.
            view.FillCountries(_model.GetCountriesInfoFor(scenarioId));
            ShowMissions(view);
            view.SetScenarioInfo(_model.GetScenarioInfo(scenarioId));
            view.Show();
        });
    }

    public void Dispose() => _window.Dispose();

    private void Connect(ISelectMissionView view)
    {
        view.OnStartMissionCommand += StartMission;
        // The country id is ignored because ShowMissions reads selectedCountryId, so the view has
        // to update its selection before raising this event.
        view.OnUnlockedCountrySelected += _ =>
        {
            OnCountryClick?.Invoke();
            ShowMissions(view);
        };
        view.OnLockedCountrySelected += countryId =>
        {
            OnCountryClick?.Invoke();
            _model.ShowInfoForLockedCountry(_scenarioId, countryId);
        };
        // A click on the country that is already selected asks for its info window and leaves the
        // missions alone.
        view.OnSelectedCountryClick += countryId =>
        {
            OnCountryClick?.Invoke();
            OnCountryInfoViewRequested?.Invoke(countryId);
        };
        ConnectMissions(view);
        // Connected here and not in the constructor, along with the view, so that the next windows
        // open only through a connected view.
        _model.OnUnlockCountry += _output.GoToCountriesUnlocker;
        _model.OnStartMission += _output.StartMission;
        // The mission window closes once the countries unlocker is reported as shown, not when it
        // is requested.
        _output.OnCountriesUnlockerShown += view.Close;
    }

    private void ConnectMissions(ISelectMissionView view)
    {
        view.OnLockedTaskSelected += (countryId, taskIndex) =>
        {
            OnTaskClick?.Invoke();
            _model.ShowInfoForLockedTask(_scenarioId, countryId, taskIndex);
        };
        view.OnTaskSelected += (countryId, taskIndex) =>
        {
            OnTaskClick?.Invoke();
            view.SetMissionInfo(_model.GetMissionUIInfo(_scenarioId, countryId, taskIndex));
        };
        // Unlocking can leave the view with a selected mission where it had none, so the play
        // button is worked out again after the view has changed.
        _model.OnTasksUnlocked += () =>
        {
            view.SetAllTasksUnlocked();
            view.SetPlayButtonActive(_gameCanBeStarted && view.selectedTaskIndex >= 0);
        };
    }

    /// <summary>Without a country there are no missions, and without an open mission there is nothing to play.</summary>
    private void ShowMissions(ISelectMissionView view)
    {
        // Negative means that no country is selected; the list is then empty, the details are null
        // and the button is inactive.
        var countryId = view.selectedCountryId;
        var missions = countryId < 0 ? [] : _model.GetAllMissionsShortInfo(_scenarioId, countryId);
        view.FillTasks(missions);
        // With missions but no selection, -1 becomes 0 and the first mission's details are shown,
        // while the button below still tests the raw -1 and stays inactive.
        view.SetMissionInfo(missions.Count == 0
            ? null
            : _model.GetMissionUIInfo(_scenarioId, countryId, Math.Max(0, view.selectedTaskIndex)));
        view.SetPlayButtonActive(_gameCanBeStarted && view.selectedTaskIndex >= 0);
    }

    private void StartMission(int countryId, int taskIndex)
    {
        OnStartMissionClick?.Invoke();
        // The lock is read anew at the click. A country that is still locked gets its unlock popup
        // instead of a start; a country missing from the scenario makes First throw.
        if (_model.GetCountriesInfoFor(_scenarioId).First(country => country.countryId == countryId).isLocked)
            _model.ShowInfoForLockedCountry(_scenarioId, countryId);
        else
            _model.TryStartMission(_scenarioId, countryId, taskIndex);
    }
}
