using MapRoom.Economy;

namespace MapRoom.Saves;

/// <summary>Bought units that have not arrived yet. They are all new, so their types say everything.</summary>
public sealed class PendingReinforcementsProgressChunk(
    IPendingReinforcementsRepository reinforcementsRepository, IReinforcementsUnitsFactory unitsFactory, IBattle battle)
    : BaseObject, IBattleProgressChunk
{
    private const int MinBytesOfGroup = 3 * sizeof(int);

    public string progressChunkId => "pending_r";

    public byte[] GetInternalProgressChunkState() => SavedState.Write(writer =>
    {
        writer.Write(reinforcementsRepository.reinforcementsTotal);
        for (var i = 0; i < reinforcementsRepository.reinforcementsTotal; i++)
            WriteGroup(writer, reinforcementsRepository.GetReinforcementsAt(i));
    });

    public void RestoreInternalProgressChunkStateFrom(byte[] save)
    {
        var reader = SavedState.Read(save);
        reinforcementsRepository.Clear();
        for (var left = reader.ReadCount(MinBytesOfGroup); left > 0; left--)
            reinforcementsRepository.AddReinforcements(ReadGroup(reader));
    }

    private static void WriteGroup(BinaryWriter writer, ReinforcementsInfo group)
    {
        writer.Write(group.playerCountryId);
        writer.Write(group.destinationProvinceId);
        writer.Write(group.units.Count);
        foreach (var unit in group.units)
            writer.Write((int)unit.type);
    }

    private ReinforcementsInfo ReadGroup(BinaryReader reader)
    {
        var countryId = reader.ReadCountryId(battle);
        var provinceId = reader.ReadProvinceId(battle);
        var units = new IPlayerArmyTroopsUnit[reader.ReadCount(sizeof(int))];
        for (var i = 0; i < units.Length; i++)
            units[i] = unitsFactory.CreateUnit(reader.ReadEnum<TroopsUnitType>(), countryId);
        return units.Length > 0
            ? new ReinforcementsInfo(countryId, provinceId, units)
            : throw new InvalidDataException($"Reinforcements of country {countryId} have no units");
    }
}
