namespace MapRoom.World;

/// <summary>All players in the order of their turns: the user, the computer players, the guerrillas last.</summary>
public interface IPlayersRepository
{
    /// <summary>Without the guerrillas, who stand at this index.</summary>
    int playersTotal { get; }

    int playersTotalWithGuerrilla { get; }

    IPlayer GetPlayerAt(int playerIndex);

    IPlayer? GetPlayerByCountryId(int countryId);

    IPlayer userPlayer { get; }

    void PreparePlayersForNewTurn();
}
