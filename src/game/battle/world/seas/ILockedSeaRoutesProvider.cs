namespace MapRoom.World;

/// <summary>Sea provinces whose owner closes sea routes to his enemies.</summary>
public interface ILockedSeaRoutesProvider
{
    void SetSeaRoutesPass(int lockProvinceId, ISeaRoutesPass pass);

    /// <summary>An empty lock for a province that closes nothing.</summary>
    SeaRoutesLock GetRoutesLockedBy(int provinceId);

    bool IsProvinceLockSeaRoutes(int provinceId);
}
