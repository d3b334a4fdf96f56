namespace MapRoom.Tests.Kit;

/// <summary>In-memory assets defined by a test, in place of the content folder.</summary>
public sealed class MemoryAssets : IAssetSource
{
    private readonly Dictionary<string, object> _assets = [];

    public object this[string address]
    {
        set => _assets[address] = value;
    }

    public bool Reads(Type type) => true;

    public object? Read(string address, Type type) => _assets.GetValueOrDefault(address);
}
