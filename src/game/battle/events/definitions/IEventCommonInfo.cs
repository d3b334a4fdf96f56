namespace MapRoom.Events;

/// <summary>What is the same each time an event comes: its texts, its effects and how its countries are chosen.</summary>
public interface IEventCommonInfo
{
    string id { get; }

    bool isWithOptions { get; }

    string headerId { get; }

    /// <summary>The term of the description.</summary>
    string description { get; }

    /// <summary>Never for an event with options: it has a window of its own.</summary>
    bool isImportant { get; }

    int minRepeat { get; }

    int maxRepeat { get; }

    IReadOnlyList<EffectParameters> effectsForOption1 { get; }

    IReadOnlyList<EffectParameters> effectsForOption2 { get; }

    ISubjectInfo subject1Info { get; }

    ISubjectInfo subject2Info { get; }

    string GetOptionText(int optionNumber);

    string GetResultId(int optionNumber);
}
