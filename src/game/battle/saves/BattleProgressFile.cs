namespace MapRoom.Saves;

public sealed class BattleProgressFile(
    IBattleProgressStorage storage, IBattleFingerprint fingerprint, IReadOnlyList<IBattleProgressChunk> progressChunks,
    RestoredBattleCheck check, IBattle battle)
    : BaseObject, IBattleProgressFile, ILateUpdatable
{
    /// <summary>Other chunks refer to these, so they are restored first.</summary>
    private static readonly string[] RestoredFirst = ["battle", "players"];

    /// <summary>Without one of these the rest would be played on in the world of turn 1. Any other may keep its first state.</summary>
    private static readonly string[] Needed = [.. RestoredFirst, "countries_relations", "victory_cond"];

    private readonly List<IBattleProgressChunk> _progressChunks = [.. progressChunks];
    private bool _isSavePending;

    public void AddBattleProgressChunk(IBattleProgressChunk chunk) => _progressChunks.Add(chunk);

    public void RestoreBattleChunks()
    {
        var progress = storage.GetProgress();
        if (storage.progressFingerprint is not "" and var stored && stored != fingerprint.Of(progress ?? []))
            throw new InvalidDataException("The stored battle was damaged, or saved by a game with other provinces, players or units");
        if (progress != null)
            Restore(BattleProgressBlob.Read(progress));
    }

    public void SaveBattleChunks() => _isSavePending = true;

    public void Clear() => _isSavePending = false;

    /// <summary>Among the others' moves the save waits for the next turn: a restored battle always begins with the user.</summary>
    public void LateUpdate(float seconds)
    {
        if (!_isSavePending || battle.currentPlayer != battle.userPlayer)
            return;
        if (!storage.hasProgress) // the battle was left or lost: a late save would bring it back
            Clear();
        else
            Save();
    }

    private void Restore(List<(string Id, byte[] State)> stored)
    {
        if (Needed.Except(stored.Select(static chunk => chunk.Id)).FirstOrDefault() is { } missing)
            throw new InvalidDataException($"The stored battle lacks its part '{missing}'");
        foreach (var (id, state) in stored.OrderBy(static chunk => !RestoredFirst.Contains(chunk.Id)))
            _progressChunks.Find(chunk => chunk.progressChunkId == id)?.RestoreInternalProgressChunkStateFrom(state);
        check.Run();
    }

    /// <summary>What could not be saved is tried again at the next save event: in the next frame it would fail in the same way.</summary>
    private void Save()
    {
        _isSavePending = false;
        try
        {
            var progress = BattleProgressBlob.Write(_progressChunks);
            storage.progressFingerprint = fingerprint.Of(progress);
            storage.SetProgress(progress);
        }
        catch (Exception error)
        {
            Log.Error("saving the battle", error);
            storage.ReportFailure(error.Message);
        }
    }
}
