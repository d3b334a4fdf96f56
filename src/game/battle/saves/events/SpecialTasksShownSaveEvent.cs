using MapRoom.Missions;

namespace MapRoom.Saves;

public sealed class SpecialTasksShownSaveEvent(IActiveSpecialTaskController tasks)
    : BattleProgressSaveEvent(save => tasks.OnSpecialTaskShown += save.Invoke);
