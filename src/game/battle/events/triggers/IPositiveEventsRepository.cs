namespace MapRoom.Events;

/// <summary>Gives a piece of good luck to a country that has fallen behind.</summary>
public interface IPositiveEventsRepository
{
    /// <param name="mainCountryId">-1 for the user, who is told of it; any other country gets it silently.</param>
    void TryActivateRandomPositiveEvent(int mainCountryId);
}
