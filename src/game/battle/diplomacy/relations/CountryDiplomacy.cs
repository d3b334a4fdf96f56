/*
 * Holds one country's alliance and its truces by partner id, and derives its relation to another
 * country from them. Wars are not stored here but read from the alliance, so a change there shows
 * at once for all its members. Saving writes id, destroyed flag, enemies and truces in the order
 * the restore reads them.
 */
namespace MapRoom.Diplomacy;

public sealed class CountryDiplomacy(ICountry country, IAlliance alliance) : BaseObject, ICountryDiplomacy
{
    private const int EndOfList = -1;

    private readonly OrderedDictionary<int, ITruce> _truces = [];

    public int countryId => country.id;

    public bool isDestroyed { get; private set; }

    public ICountry country { get; } = country;

    public IReadOnlyCollection<int> truceCountries => _truces.Keys;

    public IAlliance alliance { get; private set; } = alliance;

    public CountriesRelations GetRelationTo(ICountryDiplomacy countryDiplomacy)
    {
        var other = countryDiplomacy.countryId;
        if (other == countryId)
            return CountriesRelations.None;
        if (alliance.Contains(other))
            return CountriesRelations.Ally;
        // Asked before the war, because a truce leaves the alliances enemies: with both present
        // the answer is Truce, and Enemy returns once the truce is removed.
        if (IsInTruceWith(other))
            return CountriesRelations.Truce;
        return alliance.IsInWarWith(countryDiplomacy.alliance) ? CountriesRelations.Enemy : CountriesRelations.Neutral;
    }

    public void SetAlliance(IAlliance alliance) => this.alliance = alliance;

    /// <summary>
    /// Throws if a truce with that country is already there.
    /// </summary>
    public void AddTruce(int countryId, ITruce truce) => _truces.Add(countryId, truce);

    public void FinishTruce(int countryId) => _truces.Remove(countryId);

    public bool IsInTruceWith(int countryId) => _truces.ContainsKey(countryId);

    public ITruce GetTruceWith(int countryId) => _truces[countryId];

    public void SetDestroyed() => isDestroyed = true;

    public void Clear() => _truces.Clear();

    /// <summary>A war or truce of two countries is written by the one with the smaller id alone.</summary>
    public void SaveInternalStateTo(BinaryWriter bw)
    {
        bw.Write(countryId);
        bw.Write(isDestroyed);
        SaveEnemiesTo(bw);
        SaveTrucesTo(bw);
    }

    private void SaveEnemiesTo(BinaryWriter bw)
    {
        // The first member writes for the whole alliance, and just when its id is below the
        // enemy's first. For 2, 5 against 3, 7, country 2 writes 3, and the other three write only
        // the end mark.
        if (alliance.allianceParticipants[0] == countryId)
            foreach (var enemy in alliance.allianceEnemies)
                if (enemy.allianceParticipants[0] > countryId)
                    bw.Write(enemy.allianceParticipants[0]);
        bw.Write(EndOfList);
    }

    private void SaveTrucesTo(BinaryWriter bw)
    {
        foreach (var (partner, truce) in _truces)
        {
            // A truce of 3 and 8 is written by 3 as 8 and the turns left; restoring it from both
            // records would add it twice and throw.
            if (partner <= countryId)
                continue;
            bw.Write(partner);
            bw.Write(truce.turnsTillEnd);
        }
        bw.Write(EndOfList);
    }
}
