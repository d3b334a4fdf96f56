namespace MapRoom.Missions;

/// <summary>Marks the turn-start action that hands out special tasks.</summary>
public interface ISpecialTasksActivateAction;
