using MapRoom.Diplomacy;

namespace MapRoom.DiplomacyAi;

/// <summary>What a computer player proposes to the user.</summary>
public interface IDiplomacyAIOffer
{
    /// <summary>An alliance, a truce, or peace (neutral).</summary>
    CountriesRelations relations { get; }

    int offerCountryId { get; }

    /// <summary>The length of a truce; 0 for the others.</summary>
    int turns { get; }

    /// <summary>Accepting costs the price of this action.</summary>
    DiplomacyAction agreeAction { get; }
}
