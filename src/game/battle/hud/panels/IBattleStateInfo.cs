namespace MapRoom.Hud;

public interface IBattleStateInfo
{
    Sprite? currentPlayerFlag { get; }

    string currentPlayerNameId { get; }

    string turnDate { get; }

    string userResources { get; }

    int userReadiness { get; }
}
