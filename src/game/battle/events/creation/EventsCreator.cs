namespace MapRoom.Events;

public sealed class EventsCreator(
    IEventSubjectsCreator subjectsCreator,
    IEventEffectsCreator effectsCreator,
    IEventsApplicator eventsApplicator,
    IEventsWithOptionsQueue eventsWithOptionsQueue) : BaseObject, IEventsCreator
{
    public bool CreateEvent(IEventCommonInfo eventCommonInfo, int eventIndex, int repeat, int countryId)
    {
        if (GenerateEvent(eventCommonInfo, eventIndex, repeat, countryId) is not { } eventInfo)
            return false;
        if (countryId != EventSubject.User)
            eventsApplicator.ApplyBotEvent(eventInfo);
        else if (eventInfo.isWithOptions)
            eventsWithOptionsQueue.AddEvent(eventInfo);
        else
            eventsApplicator.ApplyUserEvent(eventInfo, optionNumber: 0);
        return true;
    }

    /// <summary>Both options must be possible, whichever will be chosen.</summary>
    private EventInfo? GenerateEvent(IEventCommonInfo info, int eventIndex, int repeat, int countryId)
    {
        if (FindSubject(info, isFirst: true, countryId) is not { } subject1
            || FindSubject(info, isFirst: false, countryId) is not { } subject2
            || CreateValidEffects(info.effectsForOption1, subject1, subject2) is not { } effects1
            || CreateValidEffects(info.effectsForOption2, subject1, subject2) is not { } effects2)
            return null;
        return new EventInfo(info, subject1.countries, subject2.countries, effects1, effects2)
        {
            eventIndex = eventIndex,
            mainCountryId = countryId,
            repeat = repeat,
        };
    }

    /// <summary>Null when an effect needs the subject and no country fits.</summary>
    private IEventSubject? FindSubject(IEventCommonInfo info, bool isFirst, int countryId)
    {
        var effects = info.effectsForOption1.Concat(info.effectsForOption2);
        if (!effects.Any(effect => effect.isSubject1Basic == isFirst || effect.effectType == EventEffectKind.Gift))
            return EventSubject.Nobody;
        var subject = subjectsCreator.CreateSubject(isFirst ? info.subject1Info : info.subject2Info, countryId);
        return subject.countries.Count > 0 ? subject : null;
    }

    private IReadOnlyList<IEventEffect>? CreateValidEffects(
        IReadOnlyList<EffectParameters> parameters, IEventSubject subject1, IEventSubject subject2)
    {
        var effects = effectsCreator.CreateEffects(parameters, subject1, subject2, withGeneratedParameters: true);
        return effects.All(effect => effect.IsValid()) ? effects : null;
    }
}
