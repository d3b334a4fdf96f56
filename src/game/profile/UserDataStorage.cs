namespace MapRoom.Profile;

/// <summary>Keys and values in memory, mirrored to the device at every change.</summary>
public abstract class UserDataStorage : BaseObject
{
    private const string ChangedDateKey = "STORAGE_CHANGED_DATE";
    private readonly IDeviceDisk _deviceDisk;
    private byte[] _buffer = new byte[CloudPayload.BlockSize];
    private Dictionary<string, string> _data = [];

    protected UserDataStorage(IDeviceDisk deviceDisk)
    {
        _deviceDisk = deviceDisk;
        deviceDisk.Read(uniqueId, stored => _data = new Dictionary<string, string>(stored));
        _data.TryAdd(ChangedDateKey, Now());
    }

    public virtual long changedDate => long.TryParse(_data[ChangedDateKey], CultureInfo.InvariantCulture, out var date) ? date : 0;

    /// <summary>The name of the collection on the device.</summary>
    protected abstract string uniqueId { get; }

    /// <summary>The buffer is reused: copy what is to be kept.</summary>
    public virtual byte[] ToBinary() => _buffer = CloudPayload.Write(_data, _buffer);

    /// <summary>Reads the whole payload before it replaces anything.</summary>
    protected void FromBinary(byte[] payload)
    {
        _data = CloudPayload.Read(payload);
        _data.TryAdd(ChangedDateKey, Now());
        _deviceDisk.Clear([uniqueId], clearedCallback: null);
        _deviceDisk.WriteToBuffer(uniqueId, _data);
    }

    protected string? GetKey(string key, string? defaultValue = null) => _data.GetValueOrDefault(key) ?? defaultValue;

    protected void SetKey(string key, string value)
    {
        if (_data.TryGetValue(key, out var known) && known == value)
            return;
        _data[key] = value;
        _data[ChangedDateKey] = Now();
        _deviceDisk.WriteToBuffer(uniqueId, key, value);
        _deviceDisk.WriteToBuffer(uniqueId, ChangedDateKey, _data[ChangedDateKey]);
    }

    /// <summary>Local time, as every stored profile has it.</summary>
    private static string Now() => DateTime.UtcNow.ToLocalTime().Ticks.ToString(CultureInfo.InvariantCulture);
}
