using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

internal static class DiplomacySteps
{
    /// <summary>Returns what the action has reported.</summary>
    public static List<bool> Perform(this RulesBattle battle, DiplomacyAction type, int countryId)
    {
        var reports = new List<bool>();
        battle.Get<IReadOnlyList<IDiplomacyAction>>().Single(action => action.type == type).Perform(countryId, reports.Add);
        return reports;
    }

    public static void Change(this RulesBattle battle, int countryId1, int countryId2, CountriesRelations relations, int turns = -1) =>
        battle.Get<ICountriesRelationsProvider>().ChangeRelations(countryId1, countryId2, relations, turns);

    public static CountriesRelations RelationTo(this RulesBattle battle, int countryId) =>
        battle.Get<ICountriesRelationsProvider>()
            .GetCountriesRelations(battle.Battle.userPlayer.country.id, countryId, includeDestroyedCountries: false);

    public static int PointsSpent(this SmallBattle battle) =>
        SmallDiplomacy.StartPoints - battle.Get<IUserDiplomacyPointsProvider>().currentDiplomacyPoints;

    public static int TurnsBlocked(this RulesBattle battle, int fromCountryId, int toCountryId, CountriesRelations offer) =>
        battle.Get<IDiplomacyBlocksProvider>().GetCurrentTurnsBlocked(fromCountryId, toCountryId, offer);

    /// <summary>The last message or question: its term without the category, then its parameters.</summary>
    public static string LastDialog(this RulesBattle battle) =>
        string.Join(' ', [battle.Dialogs.Shown[^1]["diplomacy/ID_".Length..], .. battle.Dialogs.Parameters[^1]]);
}
