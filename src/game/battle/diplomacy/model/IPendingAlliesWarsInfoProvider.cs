namespace MapRoom.Diplomacy;

public delegate void UserAcceptedAllyWar(int newEnemyId);

/// <summary>Carries out the user's answers to the wars of his allies.</summary>
public interface IPendingAlliesWarsInfoProvider
{
    /// <summary>The user joins an ally's war.</summary>
    event UserAcceptedAllyWar OnUserAcceptedWar;

    int warsCount { get; }

    IPendingAllyWarInfo GetWarInfoAt(int index);

    /// <summary>
    /// Drops the wars of countries that are no longer allies, and those that are the user's own by now. The user stays at war with their
    /// victims.
    /// </summary>
    void CancelNotValidWars();

    void AcceptOffer(int warIndex);

    /// <summary>The user leaves the alliance. He keeps its older wars.</summary>
    void RefuseOffer(int warIndex);

    /// <summary>
    /// The user answers by attacking. All wars against the country's alliance leave the queue, none of its members stays a
    /// pending enemy, and <see cref="OnUserAcceptedWar"/> is raised once if there was such a war.
    /// </summary>
    void JoinWarsAgainst(int countryId);
}
