namespace MapRoom.Hud;

public interface IBattleStateInfo
{
    string turnDate { get; }
    int turnNumber { get; }
    string userResources { get; }
    int userReadiness { get; }
}
