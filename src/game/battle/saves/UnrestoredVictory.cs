using MapRoom.Missions;

namespace MapRoom.Saves;

/// <summary>An update of the game can make a stored battle useless after it was won. Its victory is paid all the same.</summary>
public sealed class UnrestoredVictory(
    IBattleProgressStorage storage, IReadOnlyList<IBattleProgressChunk> chunks, IEndGameTracker endGameTracker, IVictoryModel victoryModel)
    : BaseObject
{
    /// <summary>Also ends the stored battle, if it was won.</summary>
    public void Pay()
    {
        if (!TryRestore("victory_cond") || !endGameTracker.userWonBattle)
            return;
        TryRestore("experience");
        victoryModel.TakeReward();
    }

    /// <summary>True also when only the beginning can be read: the victory comes first, before goals that may have changed.</summary>
    private bool TryRestore(string id)
    {
        try
        {
            if (BattleProgressBlob.Read(storage.GetProgress() ?? []).Find(stored => stored.Id == id).State is not { } state)
                return false;
            chunks.First(chunk => chunk.progressChunkId == id).RestoreInternalProgressChunkStateFrom(state);
        }
        catch (Exception error)
        {
            Log.Line($"'{id}' of the damaged battle cannot be read to its end: {error.Message}");
        }
        return true;
    }
}
