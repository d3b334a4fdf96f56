namespace MapRoom.Diplomacy;

/// <summary>A war that an ally has started, and that the user has neither joined nor refused.</summary>
public interface IPendingAllyWarInfo
{
    int aggressorCountryId { get; }

    int victimCountryId { get; }
}
