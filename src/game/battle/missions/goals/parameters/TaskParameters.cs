namespace MapRoom.Missions;

/// <summary>One node of a task tree as the configuration holds it; parameters is a JSON object of its kind's record.</summary>
public sealed record TaskParameters(int id, TaskType taskType, string parameters, string descriptionId, int[] subTasks);
