namespace MapRoom.Tests.Kit;

/// <summary>Reads from the tutorial's active step what it asks the player to do.</summary>
public static class TutorialDriver
{
    public const string Popup = "BattleTutorialCanvas/tutorialPopup", Catcher = "BattleTutorialCanvas/clickAnyWhereHandler";

    public static ITutorialStep? TutorialStep(this TestedGame game) => game.Get<StartBattleTutorial>().activeTutorialStep;

    /// <summary>The next step with a text; null when the script has ended.</summary>
    public static ITutorialStep? WaitForLesson(this TestedGame game)
    {
        game.WaitUntil(() => game.IsShown(Popup) || game.TutorialStep() == null, "the tutorial shows its next text", seconds: 60);
        return game.TutorialStep();
    }

    public static void FollowLesson(this ITutorialStep step, Action<string> click, Action<int> clickProvince)
    {
        if (step.inputHandlerTarget == TutorialInputTarget.TapAnyWhere)
            click(Catcher);
        else if (step.inputHandlerTarget == TutorialInputTarget.Gui)
            click(TutorialScript.Parse<GuiInputHandler.Settings>(step.inputHandlerSettings).path);
        else
            Array.ForEach(TutorialScript.Parse<TapProvinceInputHandler.Settings>(step.inputHandlerSettings).provincesToTap, clickProvince);
    }
}
