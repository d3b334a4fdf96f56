using MapRoom.Diplomacy;

namespace MapRoom.DiplomacyAi;

/// <summary>Only an ally who is fighting asks, and only when the user has divisions at his border.</summary>
public sealed class AIDivisionRequestAction(
    ICountriesRelationsProvider relations, IDiplomacyAICalculator aiCalculator, IDivisionsLendingOperation lending)
    : AIRequestAction("divisions", relations, aiCalculator), IAIDivisionsRequestAction
{
    protected override string? FindObstacle() =>
        base.FindObstacle() ?? (usersAlliance.hasEnemies ? null : "User alliance has no enemies so no one need");

    protected override bool Asks(int allyId) => calculator.IsCountryHasEnemyAtWar(allyId)
        && lending.GetEmptySlots(allyId) > 0
        && lending.GetAvailableDivisionsToLend(allyId).Count > 0
        && calculator.CalculateAcceptionFor(allyId, DiplomacyAction.AcceptDivisions);
}
