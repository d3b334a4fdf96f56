namespace MapRoom.Diplomacy;

public delegate void UserAcceptedAllyWar(int newEnemyId);

/// <summary>Wars of the user's allies that wait for his answer.</summary>
public interface IPendingAlliesWarsInfoProvider
{
    /// <summary>The user joins an ally's war.</summary>
    event UserAcceptedAllyWar OnUserAcceptedWar;

    /// <summary>
    /// The user answers by attacking. All wars against the country's alliance leave the queue, none of its members stays a
    /// pending enemy, and <see cref="OnUserAcceptedWar"/> is raised once if there was such a war.
    /// </summary>
    void JoinWarsAgainst(int countryId);
}
