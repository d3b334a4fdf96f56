namespace MapRoom.Events;

public sealed class EventCommonInfo(EventParameters parameters) : BaseObject, IEventCommonInfo
{
    public string id => parameters.id;
    public bool isWithOptions => parameters.isWithOptions;
    public string headerId => parameters.nameId;
    public string description => parameters.descriptionId;
    public bool isImportant => parameters.isImportant && !isWithOptions;
    public int minRepeat => parameters.minRepeat;
    public int maxRepeat => parameters.maxRepeat;
    public IReadOnlyList<EffectParameters> effectsForOption1 => parameters.effectsForOption1;
    public IReadOnlyList<EffectParameters> effectsForOption2 => parameters.effectsForOption2;
    public ISubjectInfo subject1Info => new SubjectInfo(parameters.subject1);
    public ISubjectInfo subject2Info => new SubjectInfo(parameters.subject2);

    public string GetOptionText(int optionNumber) => parameters.optionsLocIds[optionNumber];

    public string GetResultId(int optionNumber) => parameters.resultsLocIds[optionNumber];
}
