namespace MapRoom.World;

/// <summary>What the user may see of others' troops and turns.</summary>
public interface IProvinceInfoAccessProvider
{
    bool UserCanWatchTroopsDetailsAt(int provinceId);

    bool UserCanWatchBattleCommandResults(IReadOnlyList<int>? provincesIds);
}
