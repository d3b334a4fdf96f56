namespace MapRoom.Framework;

public sealed class DefaultGameRegimeSelector(IBattleProgressStorage storage, IStartTutorial startTutorial)
    : BaseObject, IDefaultGameRegimeSelector
{
    public string SelectRegime()
    {
        if (storage.hasProgress)
            return RegimeIds.Battle;
        if (startTutorial.completed)
            return RegimeIds.Meta;
        startTutorial.ConfigureBattleRegime();
        return RegimeIds.Battle;
    }
}
