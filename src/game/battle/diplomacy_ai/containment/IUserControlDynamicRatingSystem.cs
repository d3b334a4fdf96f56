namespace MapRoom.DiplomacyAi;

public interface IUserControlDynamicRatingSystem
{
    /// <summary>Whether the user is being held back in this turn. It is not saved.</summary>
    bool systemWasApplied { get; }
}
