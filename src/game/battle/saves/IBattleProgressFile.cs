namespace MapRoom.Saves;

/// <summary>The state of the battle in progress, put together from all chunks.</summary>
public interface IBattleProgressFile
{
    void AddBattleProgressChunk(IBattleProgressChunk chunk);

    void RestoreBattleChunks();

    /// <summary>Asks for a save at the end of this frame.</summary>
    void SaveBattleChunks();

    /// <summary>Cancels a requested save; the stored battle stays.</summary>
    void Clear();
}
