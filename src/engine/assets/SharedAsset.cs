namespace MapRoom.Engine.Assets;

/// <summary>One asset in memory, however many hold it.</summary>
internal sealed class SharedAsset(string address, Task<object?> reading)
{
    public string Address => address;
    public Task<object?> Reading => reading;
    public int Users { get; set; }
}
