namespace MapRoom.World;

public delegate void DestroyedCountrySeaFreedDelegate(int provinceId);

/// <summary>The seas that a destroyed country leaves behind belong to nobody.</summary>
public interface IDestroyedCountriesSeas
{
    /// <summary>Raised for each such province after it has become neutral.</summary>
    event DestroyedCountrySeaFreedDelegate OnSeaFreed;
}
