namespace MapRoom.Hud;

/// <summary>The description of a step, its help button, and a sheet that catches every click while the step is set up or read.</summary>
public sealed class BattleTutorialCanvas : TutorialCanvas, IUpdatable
{
    private Plate clickAnyWhereHandler = null!;
    private TutorialPopup tutorialPopup = null!;
    private TutorialHelpButton helpButton = null!;
    private InputService _input = null!;
    private bool _handleTapAnyWhere;

    public event Action? OnRestoreStepInitialState;
    public event Action? OnTapAnyWhere;

    [Inject]
    public void Construct(InputService input) => _input = input;

    public void LockInput()
    {
        _handleTapAnyWhere = false;
        clickAnyWhereHandler.Visible = true;
    }

    public void ShowDescriptionAndHintsFor(ITutorialStep step, bool restore)
    {
        clickAnyWhereHandler.Visible = false;
        if (step.descriptionLocalizationId is "" or "-")
            return;
        Log.Line($"Tutorial shows {step.descriptionLocalizationId}");
        var isNote = step.inputHandlerTarget == TutorialInputTarget.TapAnyWhere;
        tutorialPopup.ShowWith(step.descriptionLocalizationId, step.descriptionAlignment, step.descriptionOffset);
        tutorialPopup.ShowContinueHint(isNote);
        helpButton.Align(step.helpButtonAlignment, step.helpButtonOffset);
        clickAnyWhereHandler.Visible = isNote;
        if (isNote)
            _input.WaitUntilSeen(InputService.DoubleClickSeconds); // a double click would skip it unread
        _handleTapAnyWhere = step.inputHandlerTarget != TutorialInputTarget.Gui;
        if (step.startWithHiddenDescription && !restore)
            HideDescription();
    }

    public void Hide()
    {
        _handleTapAnyWhere = clickAnyWhereHandler.Visible = false;
        tutorialPopup.Close();
        helpButton.Hide();
    }

    /// <summary>When the text says "click this province", the click that dismisses it also reaches the map.</summary>
    public void Update(float seconds)
    {
        if (!clickAnyWhereHandler.Visible && _input.WentDown(MouseButton.Left))
            TapAnyWhere();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        clickAnyWhereHandler.Click += (_, _) => TapAnyWhere();
        helpButton.OnClick += _ => RestoreStepInitialState();
    }

    private void TapAnyWhere()
    {
        if (!_handleTapAnyWhere)
            return;
        HideDescription();
        OnTapAnyWhere?.Invoke();
    }

    private void HideDescription()
    {
        Hide();
        helpButton.Show();
    }

    private void RestoreStepInitialState()
    {
        helpButton.Hide();
        OnRestoreStepInitialState?.Invoke();
    }
}
