namespace MapRoom.Diplomacy;

/// <summary>No ally asks the user to join a war.</summary>
public sealed class NoPendingAlliesWars : BaseObject, IPendingAlliesWarsInfoProvider
{
    public event UserAcceptedAllyWar OnUserAcceptedWar
    {
        add { }
        remove { }
    }

    public void JoinWarsAgainst(int countryId)
    {
    }
}
