namespace MapRoom.Events;

public interface IEventSubjectGenerator
{
    /// <summary>Each country once; none when nobody passes the filters.</summary>
    IReadOnlyList<IPlayer> GenerateSubject(ISubjectInfo subjectInfo, int mainPlayerId);
}
