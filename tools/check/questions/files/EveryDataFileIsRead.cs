/*
 * Reads every JSON file in the data folders as the record AssetTypes finds for it, and reports
 * files that have no record or do not fit.
 */
namespace MapRoom.ContentCheck;

/// <summary>Does each data file fit its record, and does each have one?</summary>
public sealed class EveryDataFileIsRead : IQuestion
{
    private static readonly string[] Folders = ["configs/", "audio/", "map/"];

    public IEnumerable<string> FindFaults(Pack pack) =>
        Folders.SelectMany(folder => pack.Files.List(folder, ".json")).Select(address => Read(address, pack)).OfType<string>();

    private static string? Read(string address, Pack pack)
    {
        if (AssetTypes.Find(address) is not { } type)
            return $"{address}.json: which record is this? Name it in tools/check/AssetTypes.cs";
        try
        {
            // Only the attempt matters here, not the value; exceptions other than
            // InvalidDataException are not caught.
            pack.Get(address, type);
            return null;
        }
        catch (InvalidDataException fault)
        {
            return fault.Message;
        }
    }
}
