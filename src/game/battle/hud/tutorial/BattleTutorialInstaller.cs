namespace MapRoom.Hud;

/// <summary>The tutorial, for as long as it is not completed.</summary>
public sealed class BattleTutorialInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        if (container.Resolve<IStartTutorial>().completed)
            return;
        container.Bind<ITutorialProvincesHighlight, TutorialProvincesHighlight>(eager: true);
        container.Bind<ITutorialHighlight, BattleTutorialHighlight>(eager: true);
        container.BindInterfaces<BattleTutorialStepActivator>(eager: true);
        container.Bind<ITutorialStepInputHandler, TapAnyWhereInputHandler>(eager: true);
        container.Bind<ITutorialStepInputHandler, TapProvinceInputHandler>(eager: true);
        container.Bind<ITutorialStepInputHandler, GuiInputHandler>(eager: true);
        BindConditions(container);
        container.BindInterfaces<StartBattleTutorial>(andSelf: true, eager: true);
        container.BindInterfaces<RunStartBattleTutorialAction>(eager: true);
    }

    private static void BindConditions(ServiceContainer container)
    {
        container.Bind<ITutorialStepCompletedCondition, TapAnyWhereCompletedCondition>(eager: true);
        container.BindInterfaces<GuiWidgetOpenedCompletedCondition>(eager: true);
        container.Bind<ITutorialStepCompletedCondition, AnimationsFinishedCompletedCondition>(eager: true);
        container.Bind<ITutorialStepCompletedCondition, UserTurnFinishedCompletedCondition>(eager: true);
        container.Bind<ITutorialStepCompletedCondition, TroopsCommandsAppliedCompletedCondition>(eager: true);
        container.Bind<ITutorialStepCompletedCondition, TroopsCommandsCreatedCompletedCondition>(eager: true);
    }
}
