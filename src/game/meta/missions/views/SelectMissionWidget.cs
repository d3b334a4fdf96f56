/*
 * Shows the countries of a scenario, the tasks of the selected country and the details of the
 * selected task. The owner fills the lists and the details, while clicks come back as events with
 * a country id and a task index. The selection lives in the buttons themselves: selectedCountryId
 * and selectedTaskIndex search for the selected one at each read. Filling a list selects a button
 * without raising an event, so the owner has to load what belongs to it: countries first, then
 * tasks, then the mission info.
 */
namespace MapRoom.Meta;

public sealed class SelectMissionWidget : GuiWidget, ISelectMissionView
{
    private Template countryButton = null!, taskButton = null!;
    private Tiles countriesButtonsParent = null!;
    private Column tasksButtonsParent = null!;
    private ScrollArea countriesScroll = null!, tasksScroll = null!;
    private MissionInfoPanel missionInfoPanel = null!;
    private MetaResourcesItem resourcesItem = null!;
    private TextLabel scenarioName = null!;
    private Plate back = null!;
    /// <summary>
    /// Both lists are created in OnCreated, so filling or reading a selection has to wait until
    /// then.
    /// </summary>
    private ViewList<CountryMissionButton> _countriesButtons = null!;
    private ViewList<TaskButton> _tasksButtons = null!;

    public event SelectTaskDelegate? OnStartMissionCommand;
    public event SelectCountryDelegate? OnUnlockedCountrySelected;
    public event SelectCountryDelegate? OnLockedCountrySelected;
    public event SelectCountryDelegate? OnSelectedCountryClick;
    public event SelectTaskDelegate? OnLockedTaskSelected;
    public event SelectTaskDelegate? OnTaskSelected;

    /// <summary>
    /// Gives -1 when no shown country is selected.
    /// </summary>
    public int selectedCountryId => _countriesButtons.Shown.FirstOrDefault(static button => button.isSelected)?.countryId ?? -1;
    public int selectedTaskIndex => IndexOf(static button => button.isSelected);

    [Inject]
    public void Construct(MetaResourcesView resourcesView) => resourcesView.AddItem(resourcesItem);

    public void Show()
    {
        countriesScroll.ScrollToTop();
        tasksScroll.ScrollToTop();
        Open();
    }

    public void SetPlayButtonActive(bool active) => missionInfoPanel.SetPlayButtonStatus(active);

    public void SetScenarioInfo(IScenarioForMissionsInfo scenarioInfo) => scenarioName.Term = scenarioInfo.scenarioNameId;

    public void FillCountries(IReadOnlyList<ICountryMissionUIInfo> countries)
    {
        _countriesButtons.Fill(countries, static (button, country) => button.FillWith(country));
        // The first country is selected even if it is locked, as only clicks check the lock.
        if (countries.Count > 0)
            Select(_countriesButtons[0]);
    }

    public void FillTasks(IReadOnlyList<IShortMissionUIInfo> tasks)
    {
        _tasksButtons.Fill(tasks, static (button, task) => button.FillWith(task));
        // Picks the first open task. With all tasks locked the argument is null, and no task is
        // chosen.
        Select(_tasksButtons.Shown.FirstOrDefault(static button => !button.isLocked));
    }

    /// <summary>
    /// Null hides the panel. Otherwise the name comes from the selected task button, so FillTasks
    /// has to run first; without a selected task the index is -1 and the name is passed as null.
    /// </summary>
    public void SetMissionInfo(IFullMissionUIInfo? missionInfo)
    {
        missionInfoPanel.SetActive(missionInfo != null);
        if (missionInfo != null)
            missionInfoPanel.SetInfo(missionInfo, selectedTaskIndex < 0 ? null : _tasksButtons[selectedTaskIndex].nameId);
    }

    /// <summary>
    /// Opens the shown buttons in place instead of refilling them, which keeps the current
    /// selection.
    /// </summary>
    public void SetAllTasksUnlocked()
    {
        foreach (var button in _tasksButtons.Shown)
            button.SetUnlocked();
        missionInfoPanel.HideUnlockTasksGroup();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _countriesButtons =
            new ViewList<CountryMissionButton>(this, countryButton, countriesButtonsParent, button => button.OnClick += ClickCountry);
        _tasksButtons = new ViewList<TaskButton>(this, taskButton, tasksButtonsParent, button => button.OnClick += ClickTask);
        // The selection is read at the click, so the event carries whatever is selected by then.
        missionInfoPanel.OnPlayMission += _ => OnStartMissionCommand?.Invoke(selectedCountryId, selectedTaskIndex);
        back.Click += (_, _) => Close();
    }

    private void ClickCountry(CountryMissionButton button)
    {
        // The lock is tested before the selection, because FillCountries may have selected a
        // locked country; a click on it still reports it as locked.
        if (button.isLocked)
        {
            OnLockedCountrySelected?.Invoke(button.countryId);
            return;
        }
        if (button.isSelected)
        {
            OnSelectedCountryClick?.Invoke(button.countryId);
            return;
        }
        // Selected before the event is raised, so a listener that reads selectedCountryId gets the
        // new country.
        Select(button);
        OnUnlockedCountrySelected?.Invoke(button.countryId);
        // Comes after the event, whose listeners may have filled in the tasks of the new country.
        tasksScroll.ScrollToTop();
    }

    private void ClickTask(TaskButton button)
    {
        // The position in the list is the task index sent to the listeners, for locked and open
        // tasks alike. Of three tasks, the last one is reported as 2.
        var index = IndexOf(other => other == button);
        if (button.isLocked)
        {
            OnLockedTaskSelected?.Invoke(selectedCountryId, index);
            return;
        }
        Select(button);
        OnTaskSelected?.Invoke(selectedCountryId, index);
    }

    /// <summary>
    /// Walks the list by position and returns the first match, or -1 when nothing matches or the
    /// list is empty.
    /// </summary>
    private int IndexOf(Func<TaskButton, bool> condition)
    {
        for (var i = 0; i < _tasksButtons.Count; i++)
            if (condition(_tasksButtons[i]))
                return i;
        return -1;
    }

    private void Select(CountryMissionButton selected) => _countriesButtons.Shown.SelectOnly(selected);

    private void Select(TaskButton? selected) => _tasksButtons.Shown.SelectOnly(selected);
}
