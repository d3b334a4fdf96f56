using MapRoom.Missions;

namespace MapRoom.Saves;

/// <summary>Restores the stored battle once everything is loaded, then saves on every save event.</summary>
public sealed class BattleProgress(
    IBattleProgressFile progressFile, IReadOnlyList<IBattleProgressSaveEvent> saveEvents, IBattleProgressStorage storage,
    DamagedBattleRestart restart, UnrestoredVictory victory)
    : AsyncDataInitializer<IEndGameTracker, IStartTutorial>
{
    public override IEnumerator LoadData(IEndGameTracker endGameTracker, IStartTutorial startTutorial)
    {
        if (!startTutorial.completed || !TryRestore())
            yield break;
        foreach (var saveEvent in saveEvents)
            saveEvent.OnRaised += DoSave;
        endGameTracker.OnDefeat += UnsubscribeFromSaveEvents;
    }

    /// <summary>A partly restored battle is never saved, or the next start would load it again.</summary>
    private bool TryRestore()
    {
        try
        {
            progressFile.RestoreBattleChunks();
            return true;
        }
        catch (Exception error)
        {
            Log.Error("restoring the stored battle", error);
            victory.Pay();
            storage.ClearProgress();
            restart.AbandonBattle();
            return false;
        }
    }

    private void DoSave() => progressFile.SaveBattleChunks();

    private void UnsubscribeFromSaveEvents()
    {
        foreach (var saveEvent in saveEvents)
            saveEvent.OnRaised -= DoSave;
        progressFile.Clear();
    }
}
