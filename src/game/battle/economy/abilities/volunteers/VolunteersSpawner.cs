namespace MapRoom.Economy;

public sealed class VolunteersSpawner(
    ILandReinforcementsLocationsProvider locationsProvider, IReinforcementsUnitsFactory unitsFactory,
    IPlayersRepository players, IRandom random)
    : BaseObject, IBattleTurnStartAction, IVolunteersSpawner, IBattleProgressChunk
{
    private readonly List<PendingVolunteers> _pendingVolunteers = [];
    private readonly List<int> _userProvincesWithVolunteers = [];

    public event UserVolunteersSpawned? OnVolunteersSpawned;

    public string progressChunkId => "volunteers";

    public void AddVolunteers(IPlayer player, TroopsUnitType unitType, int amount) => _pendingVolunteers.Add(new(player, unitType, amount));

    public void Perform()
    {
        _userProvincesWithVolunteers.Clear();
        while (_pendingVolunteers is [.., var volunteers])
        {
            _pendingVolunteers.RemoveAt(_pendingVolunteers.Count - 1);
            Place(volunteers);
        }
        if (_userProvincesWithVolunteers.Count > 0)
            OnVolunteersSpawned?.Invoke([.. _userProvincesWithVolunteers]);
    }

    public byte[] GetInternalProgressChunkState() => SavedState.Write(writer =>
    {
        writer.Write(_pendingVolunteers.Count);
        foreach (var (player, unitType, amount) in _pendingVolunteers)
        {
            writer.Write(player.country.id);
            writer.Write((int)unitType);
            writer.Write(amount);
        }
    });

    public void RestoreInternalProgressChunkStateFrom(byte[] save)
    {
        var reader = SavedState.Read(save);
        _pendingVolunteers.Clear();
        for (var left = reader.ReadCount(3 * sizeof(int)); left > 0; left--)
        {
            var player = players.GetPlayerByCountryId(reader.ReadCountryId(players))!;
            AddVolunteers(player, reader.ReadEnum<TroopsUnitType>(), amount: reader.ReadInt32());
        }
    }

    private static int[] FindProvincesWithEnoughSpace(PendingVolunteers volunteers, IReadOnlyList<int> provinces) =>
        [.. provinces.Where(provinceId => volunteers.player.GetFreeSlots(provinceId, TroopsBranch.Land) >= volunteers.amount)];

    /// <summary>Together in one base if possible.</summary>
    private void Place(PendingVolunteers volunteers)
    {
        var bases = locationsProvider.GetAvailableStrategicalProvincesFor(volunteers.player.country.id, volunteers.unitType);
        if (FindProvincesWithEnoughSpace(volunteers, bases) is { Length: > 0 } roomy)
            PlaceToRandomProvincesFrom(volunteers, roomy, volunteers.amount);
        else
            TryStrategicalPartialPlace(volunteers, bases);
    }

    /// <summary>Spread over the bases, then over the country. Who finds no room stays away.</summary>
    private void TryStrategicalPartialPlace(PendingVolunteers volunteers, IReadOnlyList<int> bases)
    {
        var unitsLeft = PlaceToRandomProvincesFrom(volunteers, bases, volunteers.amount);
        PlaceToRandomProvincesFrom(volunteers, volunteers.player.GetAllProvinces(LandProvincesFilter.FILTER_ID), unitsLeft);
    }

    /// <summary>Returns the units that found no room.</summary>
    private int PlaceToRandomProvincesFrom(PendingVolunteers volunteers, IReadOnlyList<int> provinces, int unitsLeft)
    {
        var untried = provinces.ToList();
        while (unitsLeft > 0 && untried.Count > 0)
        {
            var index = random.Between(0, untried.Count);
            unitsLeft = TrySpawnUnitsAt(volunteers, unitsLeft, untried[index]);
            untried.RemoveAt(index);
        }
        return unitsLeft;
    }

    private int TrySpawnUnitsAt(PendingVolunteers volunteers, int unitsLeft, int provinceId)
    {
        var amount = Math.Clamp(volunteers.player.GetFreeSlots(provinceId, TroopsBranch.Land), 0, unitsLeft);
        if (amount > 0)
            SpawnUnitsAt(volunteers.player, volunteers.unitType, amount, provinceId);
        return unitsLeft - amount;
    }

    private void SpawnUnitsAt(IPlayer player, TroopsUnitType unitType, int amount, int provinceId)
    {
        player.army.MoveUnitsTo(provinceId,
            [.. Enumerable.Range(0, amount).Select(_ => unitsFactory.CreateUnit(unitType, player.country.id))]);
        if (player == players.userPlayer && !_userProvincesWithVolunteers.Contains(provinceId))
            _userProvincesWithVolunteers.Add(provinceId);
    }

    private sealed record PendingVolunteers(IPlayer player, TroopsUnitType unitType, int amount);
}
