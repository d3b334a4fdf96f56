namespace MapRoom.Diplomacy;

public sealed class DiplomacyBlocksProvider : BaseObject, IBattleTurnStartAction, IDiplomacyBlocksProvider, IBattleProgressChunk
{
    public const int NotBlocked = -1;

    private readonly OrderedDictionary<int, List<DiplomacyOfferBlock>> _activeBlocks = [];
    private readonly IDiplomacyActionsDurationsProvider _durations;
    private readonly ICountriesRelationsProvider _relations;

    public DiplomacyBlocksProvider(IDiplomacyActionsDurationsProvider durations, ICountriesRelationsProvider relations)
    {
        (_durations, _relations) = (durations, relations);
        relations.OnCountryDestroyed += CountryDestroyed;
    }

    public string progressChunkId => "diplomacy_blocks";

    public int GetCurrentTurnsBlocked(int fromCountryId, int toCountryId, CountriesRelations relations) =>
        Find(fromCountryId, toCountryId, relations)?.turnsLeft ?? NotBlocked;

    public bool IsOfferBlocked(int fromCountryId, int toCountryId, CountriesRelations relations) =>
        Find(fromCountryId, toCountryId, relations) != null;

    public void StartDiplomacyBlock(int fromCountryId, int toCountryId, CountriesRelations relations)
    {
        var turns = _durations.GetBlockDurationFor(relations);
        if (!_activeBlocks.TryGetValue(fromCountryId, out var blocks))
            _activeBlocks[fromCountryId] = blocks = [];
        blocks.RemoveAll(block => block.relations == relations && block.toCountryId == toCountryId);
        if (turns > 0)
            blocks.Add(new DiplomacyOfferBlock(toCountryId, _relations.GetAllianceWith(toCountryId).index, relations, turns));
        else
            RemoveCountriesWithoutBlocks();
    }

    public void Perform()
    {
        foreach (var (fromCountryId, blocks) in _activeBlocks)
            CountDown(fromCountryId, blocks);
        RemoveCountriesWithoutBlocks();
    }

    public byte[] GetInternalProgressChunkState() => SavedState.Write(writer =>
    {
        writer.Write(_activeBlocks.Count);
        foreach (var (fromCountryId, blocks) in _activeBlocks)
        {
            writer.Write(fromCountryId);
            writer.Write(blocks.Count);
            foreach (var block in blocks)
                block.WriteTo(writer);
        }
    });

    public void RestoreInternalProgressChunkStateFrom(byte[] save)
    {
        using var reader = SavedState.Read(save);
        _activeBlocks.Clear();
        for (var left = reader.ReadCount(2 * sizeof(int)); left > 0; left--)
            _activeBlocks.Add(Known(reader.ReadInt32()), ReadBlocks(reader));
    }

    private List<DiplomacyOfferBlock> ReadBlocks(BinaryReader reader)
    {
        var blocks = new List<DiplomacyOfferBlock>();
        for (var left = reader.ReadCount(DiplomacyOfferBlock.SavedBytes); left > 0; left--)
        {
            blocks.Add(DiplomacyOfferBlock.ReadFrom(reader));
            Known(blocks[^1].toCountryId);
        }
        return blocks;
    }

    /// <summary>Throws for a country without relations: a damaged id has to fail the restore, not a later turn.</summary>
    private int Known(int countryId) => _relations.GetCountryDiplomacy(countryId).countryId;

    private DiplomacyOfferBlock? Find(int fromCountryId, int toCountryId, CountriesRelations relations) =>
        _activeBlocks.GetValueOrDefault(fromCountryId)?.Find(block => block.relations == relations && Covers(block, toCountryId));

    private bool Covers(DiplomacyOfferBlock block, int countryId)
    {
        if (block.toCountryId == countryId)
            return true;
        var alliance = _relations.GetAllianceWith(block.toCountryId);
        return block.relations != CountriesRelations.Truce && alliance.index == block.allianceId && alliance.Contains(countryId);
    }

    private void CountDown(int fromCountryId, List<DiplomacyOfferBlock> blocks)
    {
        for (var i = blocks.Count - 1; i >= 0; i--)
        {
            if (--blocks[i].turnsLeft > 0)
                continue;
            LogFinishBlock(fromCountryId, blocks[i]);
            blocks.RemoveAt(i);
        }
    }

    private void CountryDestroyed(int countryId)
    {
        _activeBlocks.Remove(countryId);
        foreach (var blocks in _activeBlocks.Values)
            blocks.RemoveAll(block => block.toCountryId == countryId);
        RemoveCountriesWithoutBlocks();
    }

    private void RemoveCountriesWithoutBlocks()
    {
        for (var i = _activeBlocks.Count - 1; i >= 0; i--)
            if (_activeBlocks.GetAt(i).Value.Count == 0)
                _activeBlocks.RemoveAt(i);
    }

    private void LogFinishBlock(int fromCountryId, DiplomacyOfferBlock block) => RelationsLog.Write(
        $"Finish diplomacy block for country {_relations.GetCountryName(fromCountryId)} "
        + $"to country {_relations.GetCountryName(block.toCountryId)} for {GetLogNameForOffer(block.relations)} offer.");

    private static string GetLogNameForOffer(CountriesRelations relations) => relations switch
    {
        CountriesRelations.Neutral => "peace",
        CountriesRelations.Truce => "truce",
        CountriesRelations.Ally => "alliance",
        _ => "",
    };
}
