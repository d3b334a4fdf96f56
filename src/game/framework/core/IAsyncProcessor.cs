namespace MapRoom.Framework;

/// <summary>Runs routines that outlive views.</summary>
public interface IAsyncProcessor
{
    Routine StartRoutine(IEnumerator routine);

    void StopRoutine(Routine routine);
}
