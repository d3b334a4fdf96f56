namespace MapRoom.Missions;

/// <summary>Battles without extra goals.</summary>
public sealed class NoSpecialTasks : BaseObject, IActiveSpecialTaskController
{
    public event SpecialTaskCompletedDelegate OnTaskCompleted
    {
        add { }
        remove { }
    }
}
