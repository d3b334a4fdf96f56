/*
 * Builds the relations from the scenario's start config and writes them to and from a saved
 * battle. LoadData has to run before a restore, because restoring resets and refills the country
 * records it created. In both, alliances come before wars, since a war is entered on the alliances
 * its countries belong to at that moment. The order of reads must mirror ActiveAlliances.SaveTo
 * and CountryDiplomacy.SaveInternalStateTo.
 */
namespace MapRoom.Diplomacy;

public sealed partial class CountriesRelationsProvider
{
    /// <summary>
    /// Must equal the end mark that CountryDiplomacy writes after its enemies and its truces.
    /// </summary>
    private const int EndOfList = -1;

    public string progressChunkId => "countries_relations";

    public override IEnumerator LoadData(IAssetsContainer assetsContainer, IPlayersRepository playersRepository)
    {
        // Comes first, as adding a start alliance of several members takes an index from this
        // queue.
        _activeAlliances.FillIndexes(playersRepository.playersTotal);
        var address = "configs/relations/" + _battleConfig.selectedScenarioId.ToLowerInvariant();
        var asset = assetsContainer.LoadAssetAsync<StartCountriesRelationsConfig>(address);
        yield return asset;
        var start = asset.Demand();
        foreach (var alliance in start.alliances)
            AddStartAlliance(alliance, playersRepository);
        foreach (var war in start.wars)
            SetCountriesEnemies(start.alliances[war.alliace1Index].participants[0], start.alliances[war.alliace2Index].participants[0]);
        foreach (var truce in start.truces)
            StartTruce(truce.country1Id, truce.country2Id, truce.turns, notifyEndWar: false);
    }

    public byte[] GetInternalProgressChunkState() => SavedState.Write(writer =>
    {
        _activeAlliances.SaveTo(writer);
        writer.Write(_countries.count);
        foreach (var country in _countries)
            country.SaveInternalStateTo(writer);
    });

    public void RestoreInternalProgressChunkStateFrom(byte[] save)
    {
        using var reader = SavedState.Read(save);
        _activeAlliances.RestoreIndexesFrom(reader);
        foreach (var country in _countries)
        {
            // Every country starts alone and without truces, so nothing from before the restore
            // mixes with the saved relations.
            country.SetAlliance(new Alliance(Alliance.LoneIndex, country.countryId));
            country.Clear();
        }
        OnAllTrucesCleared?.Invoke();
        for (var left = reader.ReadCount(sizeof(int)); left > 0; left--)
            RestoreAlliance(reader);
        for (var left = reader.ReadCount(sizeof(int)); left > 0; left--)
            RestoreCountry(reader);
    }

    private void AddStartAlliance(AllianceParameters parameters, IPlayersRepository playersRepository)
    {
        var alliance = new Alliance(Alliance.LoneIndex, parameters.participants);
        if (!alliance.isEmpty)
            _activeAlliances.Add(alliance);
        foreach (var countryId in parameters.participants)
        {
            var player = playersRepository.GetPlayerByCountryId(countryId)
                ?? throw new InvalidDataException($"The start relations list country {countryId}, which doesn't take part in the battle.");
            // Members share one alliance object, so a war entered for one holds for all.
            _countries.Add(new CountryDiplomacy(player.country, alliance));
            player.OnDestroyed += RemoveDestroyedPlayer;
        }
    }

    private void RestoreAlliance(BinaryReader reader)
    {
        var memberCount = reader.ReadInt32();
        var index = reader.ReadInt32();
        var alliance = GetAllianceWith(reader.ReadInt32());
        // Set before the others join, so that registering the alliance keeps the saved index
        // instead of taking a free one. For 3, 2, 4, 7, 9 the alliance of country 4 gets index 2,
        // then 7 and 9 join it.
        alliance.SetIndex(index);
        for (var left = memberCount - 1; left > 0; left--)
            AddParticipantToAlliance(alliance, _countries[reader.ReadInt32()], log: false);
    }

    private void RestoreCountry(BinaryReader reader)
    {
        var country = _countries[reader.ReadInt32()];
        var isDestroyed = reader.ReadBoolean();
        for (var enemy = reader.ReadInt32(); enemy != EndOfList; enemy = reader.ReadInt32())
            SetCountriesEnemies(country.countryId, enemy);
        for (var partner = reader.ReadInt32(); partner != EndOfList; partner = reader.ReadInt32())
            StartTruce(country.countryId, partner, reader.ReadInt32(), notifyEndWar: true);
        // Last, so that the others forget the wars and truces just restored while the country's
        // own record keeps them.
        if (isDestroyed)
            RemoveDestroyedCountry(country);
    }
}
