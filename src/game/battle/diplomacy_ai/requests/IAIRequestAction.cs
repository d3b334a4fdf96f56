namespace MapRoom.DiplomacyAi;

public delegate void RequestResponseReceived();

/// <summary>At most one ally a turn asks the user for one kind of help. A request that is not answered lapses with its turn.</summary>
public interface IAIRequestAction
{
    event RequestResponseReceived OnRequestResponsed;

    /// <summary>-1 when nobody asks.</summary>
    int pendingRequestCountryId { get; }

    void SetResponseReceived();

    void SaveInternalStateTo(BinaryWriter writer);

    void RestoreInternalStateFrom(BinaryReader reader);
}
