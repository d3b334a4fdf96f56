namespace MapRoom.Diplomacy;

public delegate void UserAcceptedAllyWar(int newEnemyId);

/// <summary>Wars of the user's allies that wait for his answer.</summary>
public interface IPendingAlliesWarsInfoProvider
{
    /// <summary>The user joins an ally's war.</summary>
    event UserAcceptedAllyWar OnUserAcceptedWar;
}
