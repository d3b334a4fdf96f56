namespace MapRoom.Events;

public sealed class EventSubjectsCreator(IEventSubjectGenerator generator, IInterpreter interpreter) : BaseObject, IEventSubjectsCreator
{
    public IEventSubject CreateSubject(ISubjectInfo subjectInfo, int mainCountryId) =>
        new EventSubject(generator.GenerateSubject(subjectInfo, mainCountryId), interpreter.Translate(EventSubject.OurNameTerm));
}
