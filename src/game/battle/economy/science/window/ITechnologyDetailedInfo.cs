namespace MapRoom.Economy;

public interface ITechnologyDetailedInfo
{
    string nameId { get; }

    string descriptionId { get; }

    int price { get; }

    /// <summary>The turns that the research would take; of a running one, those that are left.</summary>
    int duration { get; }

    bool isBlocked { get; }

    bool canBeStarted { get; }

    ResearchStatus status { get; }

    /// <summary>The names of the prerequisites that are not researched yet.</summary>
    IReadOnlyList<string> missingNameIds { get; }

    void SetIsEnoughResources(bool isEnoughResources);
}
