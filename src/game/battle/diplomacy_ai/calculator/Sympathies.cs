using MapRoom.Diplomacy;

namespace MapRoom.DiplomacyAi;

/// <summary>How much any two countries like each other.</summary>
internal sealed class Sympathies(CountriesSympathyConfig config, int userCountryId)
{
    private readonly Dictionary<(int, int), float> _ofPairs =
        config.sympathyParameters.ToDictionary(pair => (pair.countryId1, pair.countryId2), pair => pair.sympathy);

    /// <summary>Taken off every sympathy between the user and another country.</summary>
    public float userPenalty { get; set; }

    public float Between(int countryId1, int countryId2)
    {
        var pair = (Math.Min(countryId1, countryId2), Math.Max(countryId1, countryId2));
        if (!_ofPairs.TryGetValue(pair, out var sympathy))
            throw new KeyNotFoundException($"The scenario's sympathies lack the countries {pair}. List them, the smaller id first.");
        return countryId1 == userCountryId || countryId2 == userCountryId ? sympathy - userPenalty : sympathy;
    }

    public float Average(IAlliance alliance, int countryId) =>
        alliance.allianceParticipants.Sum(member => Between(member, countryId)) / alliance.allianceParticipantsCount;
}
