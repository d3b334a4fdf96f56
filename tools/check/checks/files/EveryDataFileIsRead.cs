namespace MapRoom.ContentCheck;

/// <summary>Does each data file that the game reads exist and fit its record, and does each have one?</summary>
public sealed class EveryDataFileIsRead : IContentCheck
{
    private static readonly string[] Folders = ["configs/", "audio/", "map/"];

    public void Run(Pack pack, Faults faults)
    {
        foreach (var address in Folders.SelectMany(folder => pack.Files.List(folder, ".json")).Union(AssetTypes.Expected))
            if (AssetTypes.Find(address) is { } type)
                Read(address, type, pack, faults);
            else
                faults.In(address).Add("which record is this? Name it in tools/check/AssetTypes.cs");
    }

    private static void Read(string address, Type type, Pack pack, Faults faults)
    {
        try
        {
            pack.Get(address, type);
        }
        catch (InvalidDataException fault)
        {
            faults.Add(fault.Message);
        }
    }
}
