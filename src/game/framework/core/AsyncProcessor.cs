/*
 * Meets its interface through inherited members, except that a routine stops itself.
 */
namespace MapRoom.Framework;

public sealed class AsyncProcessor : BaseBehaviour, IAsyncProcessor
{
    public void StopRoutine(Routine routine) => routine.Stop();
}
