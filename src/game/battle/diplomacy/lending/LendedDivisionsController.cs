namespace MapRoom.Diplomacy;

public sealed class LendedDivisionsController : BaseObject, IBattleTurnStartAction, ILendedDivisionsController
{
    private const int MinBytesOfLease = 4 * sizeof(int);

    private readonly List<LendedDivisions> _leases = [];
    private readonly IPlayersRepository _players;
    private readonly ILendedDivisionsDistributor _distributor;

    public LendedDivisionsController(
        ICountriesRelationsProvider relationsProvider, IPlayersRepository playersRepository,
        ILendedDivisionsDistributor lendedDivisionsDistributor)
    {
        _players = playersRepository;
        _distributor = lendedDivisionsDistributor;
        lendedDivisionsDistributor.OnDivisionsLended += AddLendedDivisions;
        relationsProvider.OnCountryLeftAlliance += CountryLeftAlliance;
        relationsProvider.OnCountryDestroyed += countryId => _leases.RemoveAll(lease => lease.realOwnerId == countryId);
    }

    public event LendedDivisionsSentDelegate? OnLendedDivisionsSent;

    public bool IsLended(int unitId) => _leases.Exists(lease => lease.Holds(unitId));

    public void Perform()
    {
        foreach (var lease in _leases)
            lease.turnsLeft--;
        ReturnAll(lease => lease.turnsLeft <= 0);
    }

    public void SaveInternalStateTo(BinaryWriter writer)
    {
        DropMissingUnits();
        writer.Write(_leases.Count);
        foreach (var lease in _leases)
            lease.WriteTo(writer);
    }

    public void RestoreInternalStateFrom(BinaryReader reader)
    {
        _leases.Clear();
        for (var left = reader.ReadCount(MinBytesOfLease); left > 0; left--)
        {
            var currentOwnerId = reader.ReadCountryId(_players);
            var divisions = ReadDivisions(reader, GetPlayer(currentOwnerId).army);
            var realOwnerId = reader.ReadCountryId(_players);
            var turnsLeft = reader.ReadInt32();
            if (divisions.Count > 0)
                AddLendedDivisions(divisions, currentOwnerId, realOwnerId, turnsLeft);
        }
    }

    private static List<IPlayerArmyTroopsUnit> ReadDivisions(BinaryReader reader, IPlayerArmy army)
    {
        var divisions = new List<IPlayerArmyTroopsUnit>();
        for (var left = reader.ReadCount(sizeof(int)); left > 0; left--)
        {
            var unitId = reader.ReadInt32();
            if (army.FindUnit(unitId) is { } found)
                divisions.Add(found.Unit);
            else
                Log.Line($"Cannot restore lended division with id {unitId}.");
        }
        return divisions;
    }

    private IPlayer GetPlayer(int countryId) => _players.GetPlayerByCountryId(countryId)!;

    private void AddLendedDivisions(
        IReadOnlyList<IPlayerArmyTroopsUnit> divisions, int currentOwnerId, int realOwnerId, int lendingDuration)
    {
        _leases.Add(new LendedDivisions(divisions, GetPlayer(currentOwnerId), GetPlayer(realOwnerId), lendingDuration));
        OnLendedDivisionsSent?.Invoke();
    }

    private void CountryLeftAlliance(int countryId, IAlliance alliance) => ReturnAll(lease =>
        (lease.realOwnerId == countryId && alliance.Contains(lease.currentOwnerId))
        || (lease.currentOwnerId == countryId && alliance.Contains(lease.realOwnerId)));

    private void ReturnAll(Predicate<LendedDivisions> isDue)
    {
        DropMissingUnits();
        var due = _leases.FindAll(isDue);
        for (var i = due.Count - 1; i >= 0; i--)
            ReturnDivisionsToOwner(due[i]);
        DropMissingUnits();
    }

    /// <summary>Units that find no room at home keep their lease and try again in the next turn.</summary>
    private void ReturnDivisionsToOwner(LendedDivisions lease)
    {
        lease.turnsLeft = 1;
        _distributor.ReturnLendedDivisions(lease.realOwner, lease.currentOwner, lease.divisions);
    }

    private void DropMissingUnits()
    {
        foreach (var lease in _leases)
            lease.DropMissingUnits();
        _leases.RemoveAll(static lease => lease.divisions.Count == 0);
    }
}
