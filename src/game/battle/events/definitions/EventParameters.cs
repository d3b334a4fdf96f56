namespace MapRoom.Events;

/// <summary>What may befall a country.</summary>
public sealed record EventParameters(
    string id,
    bool isWithOptions,
    string nameId,
    string descriptionId,
    string[] optionsLocIds,
    string[] resultsLocIds,
    bool isImportant,
    EffectParameters[] effectsForOption1,
    EffectParameters[] effectsForOption2,
    SubjectParameters subject1,
    SubjectParameters subject2,
    int minRepeat,
    int maxRepeat);
