namespace MapRoom.Missions;

public sealed class DefeatModel(
    IPlayer userPlayer, IInterpreter interpreter, IExperienceRewardProvider experienceRewardProvider, IEndGameTracker endGameTracker)
    : BaseObject, IDefeatModel
{
    private string reason => endGameTracker.defeatReason ?? interpreter.Translate("battle/ID_DEFEAT_WITHOUT_LAND");

    public string GetDefeatMessage() => userPlayer.readiness <= 0
        ? interpreter.Translate("battle/ID_DEFEAT_BY_FATIGUE_MESSAGE")
        : interpreter.Translate("battle/ID_DEFEAT")
            .Fill("{0}", experienceRewardProvider.totalExperienceEarned.ToText(interpreter)).Fill("{1}", reason);
}
