namespace MapRoom.Hud;

public interface IBattleStateInfo
{
    Sprite? currentPlayerFlag { get; }

    string currentPlayerNameId { get; }

    string turnDate { get; }

    int turnNumber { get; }

    string userResources { get; }

    int userReadiness { get; }
}
