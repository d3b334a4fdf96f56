namespace MapRoom.Ai;

public interface IAiPlayersBehaviorsConfig
{
    /// <summary>Empty for a country that the scenario gives no preset.</summary>
    string GetPresetNameFor(int playerCountryId, string scenarioId);
}
