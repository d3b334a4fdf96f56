namespace MapRoom.Hud;

public interface IBattleStateInfo
{
    Sprite? currentPlayerFlag { get; }

    string turnDate { get; }

    string userResources { get; }

    int userReadiness { get; }
}
