using MapRoom.Diplomacy;

namespace MapRoom.DiplomacyAi;

/// <summary>What the computers' diplomacy keeps asking about relations. Destroyed countries never count.</summary>
internal static class RelationsQuestions
{
    public const int NoCountry = -1;

    /// <summary>The length of every relation but a truce.</summary>
    public const int NoLimit = -1;

    public static CountriesRelations Between(this ICountriesRelationsProvider relations, int countryId1, int countryId2) =>
        relations.GetCountriesRelations(countryId1, countryId2, includeDestroyedCountries: false);

    public static CountriesRelations OfUserTo(this ICountriesRelationsProvider relations, int countryId) =>
        relations.Between(relations.userCountryId, countryId);

    public static bool IsAlone(this ICountriesRelationsProvider relations, int countryId) => relations.GetAllianceWith(countryId).isEmpty;

    public static List<int> GetCountries(this ICountriesRelationsProvider relations, Func<int, bool> isWanted) =>
        [.. relations.allCountriesDiplomacies.Select(country => country.countryId).Where(isWanted)];

    public static List<int> GetAlliesOf(this ICountriesRelationsProvider relations, int countryId) =>
        [.. relations.GetAllianceWith(countryId).allianceParticipants.Where(member => member != countryId)];

    /// <summary>Truce partners are among them.</summary>
    public static List<int> GetEnemiesOf(this ICountriesRelationsProvider relations, int countryId) =>
        [.. relations.GetAllianceWith(countryId).allianceEnemies.SelectMany(enemy => enemy.allianceParticipants)];

    public static string GetNames(this ICountriesRelationsProvider relations, IEnumerable<int> countryIds) =>
        string.Join(", ", countryIds.Select(relations.GetCountryName));

    /// <summary>Peace is made between whole alliances: one of them must be a lone country, in truce with all of the other.</summary>
    public static bool CanMakePeaceWithUser(this ICountriesRelationsProvider relations, int countryId)
    {
        var ours = relations.GetAllianceWith(relations.userCountryId);
        var theirs = relations.GetAllianceWith(countryId);
        return (ours.isEmpty || theirs.isEmpty) && ours.allianceParticipants.All(
            ally => theirs.allianceParticipants.All(enemy => relations.Between(ally, enemy) == CountriesRelations.Truce));
    }

    /// <summary>Throws for a country without relations.</summary>
    public static int ReadCountryId(this BinaryReader reader, ICountriesRelationsProvider relations) =>
        relations.GetCountryDiplomacy(reader.ReadInt32()).countryId;

    public static int OneOf(this IRandom random, List<int> countryIds) => countryIds[random.Between(0, countryIds.Count)];
}
