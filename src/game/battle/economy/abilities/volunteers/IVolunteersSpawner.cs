namespace MapRoom.Economy;

public delegate void UserVolunteersSpawned(IEnumerable<int> provincesIds);

/// <summary>Free units that join a country at the start of the next turn.</summary>
public interface IVolunteersSpawner
{
    /// <summary>Where the user's volunteers have arrived, each province once.</summary>
    event UserVolunteersSpawned OnVolunteersSpawned;

    void AddVolunteers(IPlayer player, TroopsUnitType unitType, int amount);
}
