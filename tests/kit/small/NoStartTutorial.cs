namespace MapRoom.Tests.Kit;

/// <summary>Every player counts as taught.</summary>
public sealed class NoStartTutorial : BaseObject, IStartTutorial
{
    public bool completed => true;

    public void ConfigureBattleRegime()
    {
    }
}
