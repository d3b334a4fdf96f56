using MapRoom.Missions;

namespace MapRoom.Saves;

public sealed class SpecialTasksShownSaveEvent : BaseObject, IBattleProgressSaveEvent
{
    public SpecialTasksShownSaveEvent(IActiveSpecialTaskController specialTaskController) =>
        specialTaskController.OnSpecialTaskShown += () => OnRaised?.Invoke();

    public event BattleProgressSaveEventRaisedDelegate? OnRaised;
}
