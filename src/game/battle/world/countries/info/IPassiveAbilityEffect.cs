namespace MapRoom.World;

public interface IPassiveAbilityEffect
{
    string type { get; }

    /// <summary>A JSON object whose keys depend on the type, or empty.</summary>
    string parameters { get; }
}
