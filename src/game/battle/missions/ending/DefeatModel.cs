namespace MapRoom.Missions;

public sealed class DefeatModel(IPlayer userPlayer, IInterpreter interpreter, IExperienceRewardProvider experienceRewardProvider) : BaseObject, IDefeatModel
{
    public string GetDefeatMessage() => userPlayer.readiness <= 0
        ? interpreter.Translate("battle/ID_DEFEAT_BY_FATIGUE_MESSAGE")
        : interpreter.Translate("battle/ID_DEFEAT").Fill("{0}", experienceRewardProvider.totalExperienceEarned);
}
