namespace MapRoom.Tests.Kit;

/// <summary>Treats the tutorial as completed.</summary>
public sealed class NoStartTutorial : BaseObject, IStartTutorial
{
    public bool completed => true;

    public void ConfigureBattleRegime()
    {
    }
}
