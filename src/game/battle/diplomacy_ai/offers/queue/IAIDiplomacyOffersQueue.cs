namespace MapRoom.DiplomacyAi;

public delegate void DiplomacyOfferResponded();

/// <summary>The offers that wait for the user's answer, the oldest first, at most one of each country.</summary>
public interface IAIDiplomacyOffersQueue
{
    /// <summary>An offer has left the queue, answered or void.</summary>
    event DiplomacyOfferResponded OnOfferResponded;

    int offersCount { get; }

    IDiplomacyAIOffer GetOfferAt(int index);

    void SetResponseReceived(IDiplomacyAIOffer offer);

    void SaveInternalStateTo(BinaryWriter writer);

    void RestoreInternalStateFrom(BinaryReader reader);
}
