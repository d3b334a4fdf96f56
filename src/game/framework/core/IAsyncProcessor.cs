namespace MapRoom.Framework;

/// <summary>Runs routines and tweens that outlive views. They stop when the scene of their service ends.</summary>
public interface IAsyncProcessor
{
    Routine StartRoutine(IEnumerator routine);

    void StopRoutine(Routine routine);

    Tween StartTween(Tween tween);
}
