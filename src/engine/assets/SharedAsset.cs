namespace MapRoom.Engine.Assets;

/// <summary>A cached asset and its reference count.</summary>
internal sealed class SharedAsset(string address, Task<object?> reading)
{
    public string Address => address;
    public Task<object?> Reading => reading;
    public int Users { get; set; }
}
