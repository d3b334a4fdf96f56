namespace MapRoom.Events;

public interface IEventSubjectsCreator
{
    IEventSubject CreateSubject(ISubjectInfo subjectInfo, int mainCountryId);
}
