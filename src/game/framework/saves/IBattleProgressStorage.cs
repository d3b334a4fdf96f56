namespace MapRoom.Framework;

public delegate void BattleProgressUpdatedDelegate();

/// <summary>The battle in progress as it lies in the store: its configuration and its state.</summary>
public interface IBattleProgressStorage
{
    /// <summary>Raised after a new configuration was stored.</summary>
    event BattleProgressUpdatedDelegate OnBattleProgressUpdated;

    bool hasProgress { get; }

    /// <summary>Why the last changes, of the battle or of anything else, are not on the disk; null when they are.</summary>
    string? savingProblem { get; }

    void SetProgress(byte[] internalBattleState);

    /// <summary>The battle's state could not be put together. The one that was stored before stays.</summary>
    void ReportFailure(string reason);

    byte[]? GetProgress();

    void SaveBattleConfig(string mapName, string missionId, int userCountryId, int taskIndex, int bonusIndex);

    string startedBattleMapName { get; }

    string startedBattleScenarioId { get; }

    int startedBattleUserCountryId { get; }

    int startedBattleTask { get; }

    /// <summary>-1 for none.</summary>
    int startBonusIndex { get; }

    /// <summary>The unique ability that was chosen when the battle began. A later choice in the menus is for the next battle.</summary>
    int uniquePassiveIndex { get; }

    void Clear();

    /// <summary>Tells whether the stored state fits this game; empty when it was stored without. Set it before the state.</summary>
    string progressFingerprint { get; set; }

    /// <summary>Forgets the state and keeps the configuration, so that the battle starts anew.</summary>
    void ClearProgress();
}
