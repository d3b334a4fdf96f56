namespace MapRoom.ContentCheck;

/// <summary>Does each data file fit its record, and does each have one?</summary>
public sealed class EveryDataFileIsRead : IQuestion
{
    public IEnumerable<string> FindFaults(Pack pack) =>
        pack.Files.List("configs/", ".json").Concat(pack.Files.List("audio/", ".json")).Select(address => Read(address, pack)).OfType<string>();

    private static string? Read(string address, Pack pack)
    {
        if (AssetTypes.Find(address) is not { } type)
            return $"{address}.json: no code reads this file";
        try
        {
            pack.Get(address, type);
            return null;
        }
        catch (InvalidDataException fault)
        {
            return fault.Message;
        }
    }
}
