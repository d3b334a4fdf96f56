namespace MapRoom.World;

/// <summary>The map of a battle. A scenario gives its provinces their owners, incomes, troops and sea routes.</summary>
public interface IWorldMap
{
    void SetScenarioParameters(ScenarioMapParameters? parameters);
}
