namespace MapRoom.Commands;

public interface IProvinceAllocationHandler
{
    /// <summary>
    /// Divides the land of a surrendering country and gives up its seas. Null when nobody could take the land: it does not surrender.
    /// </summary>
    IProvinceAllocationResult? Allocate(IPlayer surrenderingCountry);
}
