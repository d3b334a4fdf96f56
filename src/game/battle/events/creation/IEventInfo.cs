namespace MapRoom.Events;

/// <summary>One occurrence of an event: its countries are chosen and its numbers are drawn.</summary>
public interface IEventInfo : IEventWithOptionsUIInfo
{
    string id { get; }

    /// <summary>Its place in the user's chains; -1 when it did not come from them.</summary>
    int eventIndex { get; }

    /// <summary>-1 for the user's country.</summary>
    int mainCountryId { get; }

    bool isImportant { get; }

    bool isWithOptions { get; }

    /// <summary>Turns from the end of its effects until it comes again; 0 for never.</summary>
    int repeat { get; }

    string GetResultId(int optionNumber);

    IReadOnlyList<IEventEffect> GetEventEffectsFor(int optionNumber);

    /// <summary>The chosen effects have been handed over, and the others will never happen.</summary>
    void ClearEffects();

    void DoCustomSaveTo(BinaryWriter writer, bool onlySubjects);

    /// <summary>Reads what follows the effects in the full form.</summary>
    void DoCustomRestoreFrom(BinaryReader reader);
}
