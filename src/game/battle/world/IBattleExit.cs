namespace MapRoom.World;

public interface IBattleExit
{
    /// <summary>Back to the menus; the stored battle stays to be continued.</summary>
    void ExitBattleRegime();
}
