namespace MapRoom.Commands;

public delegate void ProvincesAllocatedDelegate(int oldOwnerId, int newOwnerId, IReadOnlyList<int> provincesIds);

public interface ICountrySurrenderHandler
{
    /// <summary>Raised for each country that receives provinces of a surrendered one.</summary>
    event ProvincesAllocatedDelegate OnProvincesAllocated;

    /// <summary>From now on the player goes on fighting without readiness.</summary>
    void SetIndestructibleFromFatigue(IPlayer player);
}
