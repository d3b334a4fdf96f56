namespace MapRoom.Missions;

public static class TaskPlayers
{
    /// <summary>The player of a country that a goal names; one without a player could never be checked.</summary>
    public static IPlayer GetPlayerOf(this IPlayersRepository players, int countryId, ITaskInfo goal) =>
        players.GetPlayerByCountryId(countryId)
        ?? throw new InvalidDataException(
            $"The goal «{goal.description}» names country {countryId}, which does not take part in this battle");
}
