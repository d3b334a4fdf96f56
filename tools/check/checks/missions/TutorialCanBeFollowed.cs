namespace MapRoom.ContentCheck;

/// <summary>Can each tutorial step be read, and do its text and provinces exist? A bad step would lock the player in.</summary>
public sealed class TutorialCanBeFollowed : IContentCheck
{
    public void Run(Pack pack, Faults faults)
    {
        var steps = pack.Get<TutorialScript>(TutorialScript.Address).steps;
        var provinces = pack.Get<ScenarioMapParameters>("configs/scenario_tutorial").provincesProperties
            .Select(one => one.provinceId).ToHashSet();
        faults.In(TutorialScript.Address).Expect(steps.Length > 0, "needs at least one step");
        foreach (var (index, step) in steps.Index())
        {
            var here = faults.In(TutorialScript.Address).At($"steps[{index}]");
            here.Known("province", [.. step.provincesToCenterCameraAt, .. ReadInput(step), .. ReadHighlights(step)], provinces);
            ReadCondition(step);
            if (step.messageLocalizationId is "" or "-")
                here.Expect(step.completedCondition != TutorialStepCompletedCondition.TapAnyWhere, "has no text to click away");
            else
                here.Known("text", step.messageLocalizationId, pack.Terms);
        }
    }

    private static IEnumerable<int> ReadInput(TutorialStepSettings step)
    {
        if (step.inputTarget == TutorialInputTarget.Gui)
            TutorialScript.Parse<GuiInputHandler.Settings>(step.inputTargetSettingsJson);
        if (step.inputTarget != TutorialInputTarget.Province)
            return [];
        var (provincesToTap, moves) = TutorialScript.Parse<TapProvinceInputHandler.Settings>(step.inputTargetSettingsJson);
        return provincesToTap.Concat((moves ?? []).SelectMany(move => new[] { move.from, move.to }));
    }

    private static IEnumerable<int> ReadHighlights(TutorialStepSettings step)
    {
        foreach (var (target, settings) in step.highlightedObjects)
            if (target == TutorialHighlightTarget.Province)
                yield return TutorialScript.Parse<ProvinceHighlightSettings>(settings).provinceId;
            else
                TutorialScript.Parse<GuiElementHighlightSettings>(settings);
    }

    private static void ReadCondition(TutorialStepSettings step)
    {
        if (step.completedCondition == TutorialStepCompletedCondition.GuiWidgetOpened)
            TutorialScript.Parse<GuiWidgetOpenedCompletedCondition.Settings>(step.completeConditionSettingsJson);
        if (step.completedCondition == TutorialStepCompletedCondition.TroopsCommandsCreated)
            TutorialScript.Parse<TroopsCommandsCreatedCompletedCondition.Settings>(step.completeConditionSettingsJson);
    }
}
