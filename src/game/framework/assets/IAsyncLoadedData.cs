namespace MapRoom.Framework;

/// <summary>One entry in the activator's queue of loaders.</summary>
public interface IAsyncLoadedData
{
    IEnumerator DoLoad();
}
