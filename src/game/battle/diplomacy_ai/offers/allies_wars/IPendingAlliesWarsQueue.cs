using MapRoom.Diplomacy;

namespace MapRoom.DiplomacyAi;

public delegate void PendingAllyWarResponded();

/// <summary>The allies' wars that wait for the user's answer, the oldest first. Meanwhile their victims are only pending enemies.</summary>
public interface IPendingAlliesWarsQueue
{
    /// <summary>A war has left the queue, answered or void.</summary>
    event PendingAllyWarResponded OnResponded;

    int warsCount { get; }

    IPendingAllyWarInfo GetWarInfoAt(int index);

    void SetResponseReceived(IPendingAllyWarInfo warInfo);

    /// <summary>No member of the country's alliance stays a pending enemy, however often it was marked.</summary>
    void ClearMarksOf(int countryId);

    void SaveInternalStateTo(BinaryWriter writer);

    /// <summary>The relations have to be restored first.</summary>
    void RestoreInternalStateFrom(BinaryReader reader);
}
