namespace MapRoom.BattleView;

public interface ITroopsUnitLevelUpdateRenderer
{
    /// <summary>The province's troops are shown anew in the next playback.</summary>
    void AddUpdatedProvince(int provinceId);
}
