/*
 * Shows a page of scenarios with the details of the selected one, and turns clicks into events for
 * its listeners. FillWith puts a page into the fixed panels; SelectScenario then marks one of them
 * and remembers its id. The open, start and buy buttons all send that remembered id, while a panel
 * click sends the panel's own id and selects nothing by itself. After a purchase, DisableBuyButton
 * switches the buttons and removes the lock without a refill.
 */
namespace MapRoom.Meta;

public sealed class ScenarioWidget : GuiWidget, IScenarioWidget
{
    private ScenarioPanel[] scenarioPanels = null!;
    private TextLabel scenarioDescription = null!, scenarioTitle = null!, price = null!;
    private Plate startButton = null!, buyButton = null!, openButton = null!, previousButton = null!, nextButton = null!, back = null!;
    private MetaResourcesItem resourcesItem = null!;
    /// <summary>
    /// Empty until the first SelectScenario; the buttons read it at the moment of the click, not
    /// when they are wired.
    /// </summary>
    private string _selectedScenarioId = "";

    public event ScenarioChooseDelegate? OnPanelClicked;
    public event ChangePageOfScenariosDelegate? OnPrevious;
    public event ChangePageOfScenariosDelegate? OnNext;
    public event ScenarioChooseDelegate? OnOpenScenario;
    public event ScenarioChooseDelegate? OnStartScenario;
    public event ScenarioChooseDelegate? OnBuyScenario;

    [Inject]
    public void Construct(MetaResourcesView resourcesView) => resourcesView.AddItem(resourcesItem);

    public void FillWith(IReadOnlyList<IScenarioPanelInfo> scenarios) =>
        scenarioPanels.Fill(scenarios, (slot, data) => slot.FillWith(data));

    /// <summary>
    /// Expects FillWith to have run: the title is copied from the panel with the same id, and stays
    /// as it was when no panel matches.
    /// </summary>
    public void SelectScenario(IScenarioDetailedInfo scenario)
    {
        _selectedScenarioId = scenario.scenarioId;
        foreach (var panel in scenarioPanels)
        {
            panel.SetSelected(panel.scenarioId == scenario.scenarioId);
            if (panel.scenarioId == scenario.scenarioId)
                scenarioTitle.Term = panel.scenarioNameLoc;
        }
        scenarioDescription.Term = scenario.scenarioDescriptionLoc;
        price.Text = scenario.price.ToText();
        // CanBuy shows only the buy button, Unlocked shows open and start, and any other state
        // shows open alone.
        buyButton.Visible = scenario.state == ScenarioState.CanBuy;
        openButton.Visible = !buyButton.Visible; // its missions are loaded only once it is bought
        startButton.Visible = scenario.state == ScenarioState.Unlocked;
    }

    public void SetPreviousArrow(bool isActive) => previousButton.Visible = isActive;

    public void SetNextArrow(bool isActive) => nextButton.Visible = isActive;

    public void DisableBuyButton()
    {
        startButton.Visible = openButton.Visible = true;
        buyButton.Visible = false;
        // Find gives null when the selected scenario is not among the panels, and then there is no
        // lock to remove.
        Array.Find(scenarioPanels, panel => panel.scenarioId == _selectedScenarioId)?.SetLocked(false);
    }

    public void Show() => Open();

    public void Hide() => Close();

    protected override void OnCreated()
    {
        base.OnCreated();
        // The panels are reused for each page, so one subscription here is enough; the id comes
        // with the click.
        foreach (var panel in scenarioPanels)
            panel.onClick += scenarioId => OnPanelClicked?.Invoke(scenarioId);
        previousButton.Click += (_, _) => OnPrevious?.Invoke();
        nextButton.Click += (_, _) => OnNext?.Invoke();
        openButton.Click += (_, _) => OnOpenScenario?.Invoke(_selectedScenarioId);
        startButton.Click += (_, _) => OnStartScenario?.Invoke(_selectedScenarioId);
        buyButton.Click += (_, _) => OnBuyScenario?.Invoke(_selectedScenarioId);
        back.Click += (_, _) => Close();
    }
}
