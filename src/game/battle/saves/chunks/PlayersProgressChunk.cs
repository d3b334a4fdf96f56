namespace MapRoom.Saves;

/// <summary>Every player with its troops.</summary>
public sealed class PlayersProgressChunk(IPlayersRepository playersRepository, ITroopsUnitsFactory unitsFactory)
    : BaseObject, IBattleProgressChunk
{
    private const int EndOfProvinces = -1;
    private const int MinBytesOfUnit = 2 * sizeof(int);


    public string progressChunkId => "players";

    public byte[] GetInternalProgressChunkState() => SavedState.Write(writer =>
    {
        for (var i = 0; i < playersRepository.playersTotalWithGuerrilla; i++)
        {
            var player = playersRepository.GetPlayerAt(i);
            writer.WriteBlock(player.GetInternalState());
            foreach (var provinceId in player.army.troopsProvinces)
                WriteTroops(writer, provinceId, player.army.GetTroopsAt(provinceId)!);
            writer.Write(EndOfProvinces);
        }
    });

    public void RestoreInternalProgressChunkStateFrom(byte[] save)
    {
        var reader = SavedState.Read(save);
        for (var i = 0; i < playersRepository.playersTotalWithGuerrilla; i++)
        {
            var player = playersRepository.GetPlayerAt(i);
            player.RestoreInternalStateFrom(reader.ReadBlock());
            player.army.ClearTroops();
            while (reader.ReadProvinceId() is var provinceId and not EndOfProvinces)
                player.army.MoveUnitsTo(provinceId, ReadTroops(reader, player.country.id));
        }
    }

    private static void WriteTroops(BinaryWriter writer, int provinceId, IPlayerArmyTroops troops)
    {
        writer.Write(provinceId);
        foreach (var branch in TroopsBranches.All)
        {
            var count = troops.GetUnitsTotal(branch);
            writer.Write(count);
            for (var i = 0; i < count; i++)
            {
                var unit = troops.GetUnitAt(i, branch);
                writer.Write((int)unit.type);
                writer.WriteBlock(unit.GetInternalState());
            }
        }
    }

    /// <summary>Units of a type that the game no longer has are left out.</summary>
    private List<IPlayerArmyTroopsUnit> ReadTroops(BinaryReader reader, int countryId)
    {
        var units = new List<IPlayerArmyTroopsUnit>();
        foreach (var _ in TroopsBranches.All)
            for (var left = reader.ReadCount(MinBytesOfUnit); left > 0; left--)
                if (unitsFactory.CreateUnit((TroopsUnitType)reader.ReadInt32(), countryId, reader.ReadBlock()) is { } unit)
                    units.Add(unit);
        return units;
    }
}
