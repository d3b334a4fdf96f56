namespace MapRoom.World;

public interface IReadinessActionBonusParameters
{
    /// <summary>Whose readiness changes.</summary>
    int toCountryId { get; }

    /// <summary>The other country of the change.</summary>
    int fromCountryId { get; }
}
