/*
 * Reports a combat as a great battle if its participants and deaths reach the minimums set for the
 * chosen kind. Describe picks the kind and the countries to name by trying the user, then allies,
 * then enemies through FindSide, and falls back to a neutral report. The result tells
 * CombatGameplayNotification whether the battle was told; on false it reports the user's losses
 * instead.
 */
using MapRoom.Commands;
using MapRoom.Diplomacy;
using static MapRoom.Playback.GameplayNotificationType;

namespace MapRoom.Playback;

/// <summary>Tells a battle from the side that is nearest to the user: his own, an ally's, an enemy's, or else the winner's.</summary>
public sealed class ImportantBattleNotification(ICountriesRelationsProvider relationsProvider, NewsNames names)
    : GameplayNotification, IImportantBattleNotification
{
    public bool TryCreateNotification(IBetweenTroopsCombatResult combatResult)
    {
        // Other command types are never great battles, whatever their size.
        if (combatResult.combatType != BattleCommandType.Attack)
            return false;
        var (type, countriesIds) = Describe(combatResult);
        return NotificationWithParticipantsCreated(type, combatResult.participantsCount, combatResult.killedUnits.Count,
            [names.OfProvince(combatResult.victimProvinceResult.provinceId), .. countriesIds.Select(names.OfCountry)]);
    }

    /// <summary>
    /// Looks at the combat from the first side that matches, the aggressor before the victim, so a
    /// fight between two allies is told as the aggressor's. With aggressor 3, victim 5 and
    /// aggressorWin false, a search for 5 gives country 5, opponent 3 and hasWon true.
    /// </summary>
    private static Side? FindSide(IBetweenTroopsCombatResult combat, Func<int, bool> isWanted)
    {
        if (isWanted(combat.aggressorCountryId))
            return new Side(combat.aggressorCountryId, combat.victimCountryId, combat.aggressorWin);
        return isWanted(combat.victimCountryId) ? new Side(combat.victimCountryId, combat.aggressorCountryId, !combat.aggressorWin) : null;
    }

    private (GameplayNotificationType Type, int[] CountriesIds) Describe(IBetweenTroopsCombatResult combat)
    {
        // The user's own kinds name only the opponent, so their texts have placeholders 0
        // (province) and 1; the other kinds also have 2.
        if (FindSide(combat, IsUser) is { } user)
            return (user.hasWon ? UserImportantVictory : UserImportantDefeat, [user.opponentId]);
        if (FindSide(combat, IsAlly) is { } ally)
            return (ally.hasWon ? AllyImportantVictory : AllyImportantDefeat, [ally.countryId, ally.opponentId]);
        if (FindSide(combat, IsEnemy) is { } enemy)
            return (enemy.hasWon ? EnemyImportantVictory : EnemyImportantDefeat, [enemy.countryId, enemy.opponentId]);
        var aggressorId = combat.aggressorCountryId;
        var victimId = combat.victimCountryId;
        // The winner comes first, since a neutral report has a single kind for both outcomes.
        return (NeutralImportantBattle, combat.aggressorWin ? [aggressorId, victimId] : [victimId, aggressorId]);
    }

    private bool IsUser(int countryId) => countryId == relationsProvider.userCountryId;

    private bool IsAlly(int countryId) =>
        relationsProvider.GetCountriesRelations(countryId, relationsProvider.userCountryId, includeDestroyedCountries: true)
        == CountriesRelations.Ally;

    private bool IsEnemy(int countryId) =>
        relationsProvider.GetCountriesAlliancesRelations(countryId, relationsProvider.userCountryId, includeDestroyedCountries: true)
        == CountriesRelations.Enemy;

    private readonly record struct Side(int countryId, int opponentId, bool hasWon);
}
