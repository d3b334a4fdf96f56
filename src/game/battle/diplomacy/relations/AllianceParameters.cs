/*
 * Lists the country ids that start a battle in one alliance.
 */
namespace MapRoom.Diplomacy;

public sealed record AllianceParameters(IReadOnlyList<int> participants);
