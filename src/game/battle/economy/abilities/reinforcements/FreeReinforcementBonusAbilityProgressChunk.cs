namespace MapRoom.Economy;

public sealed class FreeReinforcementBonusAbilityProgressChunk(IPlayersRepository players)
    : BaseObject, IFreeReinforcementBonusAbilityProgress, IBattleProgressChunk
{
    private readonly OrderedDictionary<int, OrderedDictionary<string, int>> _countryCounters = [];

    public string progressChunkId => "free_reinforcements_ability";

    public void SetFreeReinforcementsCounter(int countryId, string reinforcementId, int counter) =>
        CountersOf(countryId)[reinforcementId] = counter;

    public void DecreaseFreeReinforcementCounter(int countryId, string reinforcementId) => _countryCounters[countryId][reinforcementId]--;

    public bool HasFreeReinforcement(int countryId, string reinforcementId) =>
        _countryCounters.TryGetValue(countryId, out var counters) && counters.ContainsKey(reinforcementId);

    public bool IsFreeReinforcementAlreadyUsed(int countryId, string reinforcementId) => _countryCounters[countryId][reinforcementId] <= 0;

    public byte[] GetInternalProgressChunkState() => SavedState.Write(writer =>
    {
        writer.Write(_countryCounters.Count);
        foreach (var (countryId, counters) in _countryCounters)
        {
            writer.Write(countryId);
            writer.Write(counters.Count);
            foreach (var (reinforcementId, counter) in counters)
            {
                writer.Write(reinforcementId);
                writer.Write(counter);
            }
        }
    });

    public void RestoreInternalProgressChunkStateFrom(byte[] save)
    {
        var reader = SavedState.Read(save);
        _countryCounters.Clear();
        for (var countries = reader.ReadCount(2 * sizeof(int)); countries > 0; countries--)
        {
            var counters = CountersOf(reader.ReadCountryId(players));
            for (var left = reader.ReadCount(sizeof(int)); left > 0; left--)
                counters.Add(reader.ReadString(), reader.ReadInt32());
        }
    }

    private OrderedDictionary<string, int> CountersOf(int countryId) =>
        _countryCounters.TryGetValue(countryId, out var known) ? known : _countryCounters[countryId] = [];
}
