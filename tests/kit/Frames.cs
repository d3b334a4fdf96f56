namespace MapRoom.Tests.Kit;

/// <summary>A stage without a scene, and its frames.</summary>
public sealed class Frames : IAsyncProcessor
{
    public Stage Stage { get; } = new(new ServiceContainer());

    public void Run(int count = 1, float seconds = 1 / 60f, Action<float>? update = null)
    {
        for (var i = 0; i < count; i++)
        {
            Stage.Update(seconds);
            update?.Invoke(seconds);
            Stage.FinishFrame();
        }
    }

    public Routine StartRoutine(IEnumerator routine) => Stage.Routines.Start(routine);

    public void StopRoutine(Routine routine) => routine.Stop();

    public Tween StartTween(Tween tween) => Stage.Tweens.Start(tween);
}
