using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

/// <summary>A small battle that can be saved and restored at any moment.</summary>
internal sealed class RestartedBattle : IDisposable
{
    private readonly Store _store = new();
    private readonly Func<SmallBattlePlan> _plan;

    public RestartedBattle(Func<SmallBattlePlan> plan)
    {
        _plan = plan;
        Now = plan().SavedIn(_store).Begin();
    }

    public SmallBattle Now { get; private set; }

    public void Restart()
    {
        Now.Get<IBattleProgressFile>().SaveBattleChunks();
        Now.RunFrames();
        Now.Dispose();
        Now = _plan().SavedIn(_store).Begin();
    }

    public void Dispose() => Now.Dispose();
}
