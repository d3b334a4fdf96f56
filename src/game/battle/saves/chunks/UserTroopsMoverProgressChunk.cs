using MapRoom.Commands;

namespace MapRoom.Saves;

/// <summary>The orders that the user has given and not yet applied.</summary>
public sealed class UserTroopsMoverProgressChunk(IBattleCommandsQueue commandsQueue, IBattle battle, ITroopsUnitsFactory unitsFactory)
    : BaseObject, IBattleProgressChunk
{
    private const int MinBytesOfCommand = 4 * sizeof(int);

    public string progressChunkId => "commands";

    public byte[] GetInternalProgressChunkState() => SavedState.Write(writer =>
    {
        writer.Write(commandsQueue.commandsTotal);
        for (var i = 0; i < commandsQueue.commandsTotal; i++)
            WriteCommand(writer, commandsQueue.GetCommandAt(i));
    });

    public void RestoreInternalProgressChunkStateFrom(byte[] save)
    {
        var reader = SavedState.Read(save);
        for (var left = reader.ReadCount(MinBytesOfCommand); left > 0; left--)
        {
            var type = reader.ReadEnum<BattleCommandType>();
            var destinationProvinceId = reader.ReadProvinceId(battle);
            var sourceProvinceId = reader.ReadInt32();
            var units = ReadUnits(reader, sourceProvinceId);
            if (units.Count > 0) // else its troops are gone
                commandsQueue.AddCommand(new BattleCommand(type, battle, sourceProvinceId, destinationProvinceId, units));
        }
    }

    /// <summary>Troops from the sea or of an uprising stand in no province: only their types are kept.</summary>
    private static void WriteCommand(BinaryWriter writer, IBattleCommand command)
    {
        writer.Write((int)command.type);
        writer.Write(command.destinationProvinceId);
        writer.Write(command.sourceProvinceId);
        writer.Write(command.participants.Count);
        foreach (var unit in command.participants)
            writer.Write(command.sourceProvinceId < 0 ? (int)unit.type : unit.id);
    }

    private List<IPlayerArmyTroopsUnit> ReadUnits(BinaryReader reader, int sourceProvinceId)
    {
        var troops = battle.currentPlayer.army.GetTroopsAt(sourceProvinceId);
        var units = new List<IPlayerArmyTroopsUnit>();
        for (var left = reader.ReadCount(sizeof(int)); left > 0; left--)
        {
            var value = reader.ReadInt32();
            var unit = sourceProvinceId < 0
                ? unitsFactory.CreateUnit((TroopsUnitType)value, battle.currentPlayer.country.id, forUserPlayer: true)
                : troops?.GetUnitBy(value);
            if (unit != null)
                units.Add(unit);
        }
        return units;
    }
}
