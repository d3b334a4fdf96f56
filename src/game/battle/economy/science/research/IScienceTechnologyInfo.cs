namespace MapRoom.Economy;

/// <summary>A technology at its place in one country's tree.</summary>
public interface IScienceTechnologyInfo
{
    /// <summary>None when the technology is blocked in the scenario.</summary>
    IScienceTechnology? logic { get; }

    ScienceTreeType scienceTree { get; }

    int index { get; }

    int linePosition { get; }

    int columnPosition { get; }

    IReadOnlyList<int> blockingIndexes { get; }

    /// <summary>The prerequisites.</summary>
    IReadOnlyList<IScienceTechnologyInfo> blockingTechs { get; }

    /// <summary>All prerequisites are needed; otherwise any one will do.</summary>
    bool isAllBlocking { get; }

    /// <summary>With the bonuses of this moment.</summary>
    int price { get; }

    Sprite? icon { get; }

    string nameId { get; }

    string shortDescriptionId { get; }

    string fullDescriptionId { get; }

    TreeElementState state { get; }

    /// <summary>The turns that a research started now would take; at least 1.</summary>
    int duration { get; }

    /// <summary>In percent.</summary>
    int progress { get; }

    bool isBlockedInScenario { get; }

    void AddBlockingTech(IScienceTechnologyInfo technology);
}
