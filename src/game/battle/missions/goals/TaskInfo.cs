namespace MapRoom.Missions;

public abstract class TaskInfo : BaseObject
{
    /// <summary>The colour of values inside a goal's text.</summary>
    public const string TASK_PARAMETERS_COLOR = "#ffd83c";

    public static string AddColorToParameter(string text) => $"<color={TASK_PARAMETERS_COLOR}>{text}</color>";
}
