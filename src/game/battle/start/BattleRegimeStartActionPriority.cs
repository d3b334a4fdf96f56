namespace MapRoom.World;

/// <summary>The order of what happens when a battle is on the screen.</summary>
public enum BattleRegimeStartActionPriority
{
    RestartDamagedBattle = -1,
    PreventDeviceSleep = 0,
    PlayStartMovieClips = 1,
    RunStartBattleTutorial = 2,
}
