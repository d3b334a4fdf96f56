namespace MapRoom.Ai;

public enum AiMemoryVariable
{
    CurrentTaskIndex = 0,
    SourceProvinces = 1,
    NavyActions = 2,
    RelocationLockedProvinces = 3,
    TaskRunning = 4,
    TaskRunTwice = 5,
    MinIdleUnitsHealth = 6,
    HasPlayerEnemies = 7,
    WaysToBoundary = 8,
}
