namespace MapRoom.Engine.Sounds;

internal sealed class LoadedBank(Action unload) : IDisposable
{
    public void Dispose() => unload();
}
