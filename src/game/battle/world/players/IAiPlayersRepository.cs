namespace MapRoom.World;

/// <summary>The computer players in the order of their moves, the guerrillas last.</summary>
public interface IAiPlayersRepository
{
    /// <summary>Includes the guerrillas.</summary>
    int playersTotal { get; }

    IPlayer GetPlayerAt(int playerIndex);

    IPlayer? GetPlayerBy(int countryId);
}
