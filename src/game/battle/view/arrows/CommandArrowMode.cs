namespace MapRoom.BattleView;

public enum CommandArrowMode
{
    Mode2D = 0,
    Mode3D = 1,
    ModeInvisible = 2,
}
