namespace MapRoom.Missions;

/// <summary>One node of a task tree while it is parsed, with its texts in the current language.</summary>
public interface ITaskParameters
{
    TaskType type { get; }

    string parameters { get; }

    string descWithoutCounter { get; }

    string descWithCounter { get; }

    int subtasksCount { get; }

    IEnumerable<ITaskParameters> subtasksParameters { get; }
}
