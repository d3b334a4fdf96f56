namespace MapRoom.Hud;

/// <summary>What ends a step.</summary>
public enum TutorialStepCompletedCondition
{
    TapAnyWhere = 0,
    GuiWidgetOpened = 1,
    AnimationsCompleted = 2,
    UserTurnFinished = 3,
    TroopsCommandsCreated = 4,
    TroopsCommandsApplied = 5,
}
