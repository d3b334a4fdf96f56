namespace MapRoom.World;

/// <summary>Reads and validates the ids of a saved battle. An unknown id must fail now rather than in play.</summary>
public static class SavedIds
{
    private const int LargestAmount = 10_000_000;

    public static int ReadProvinceId(this BinaryReader reader, IBattle battle)
    {
        var id = reader.ReadInt32();
        return battle.HasProvince(id) ? id : throw new InvalidDataException($"There is no province {id}");
    }

    /// <summary>A country that takes part in the battle, destroyed or not; the guerrillas count.</summary>
    public static int ReadCountryId(this BinaryReader reader, IBattle battle) => reader.ReadCountryId(battle.GetPlayer);

    public static int ReadCountryId(this BinaryReader reader, IPlayersRepository players) =>
        reader.ReadCountryId(players.GetPlayerByCountryId);

    public static T ReadEnum<T>(this BinaryReader reader) where T : struct, Enum
    {
        var value = (T)Enum.ToObject(typeof(T), reader.ReadInt32());
        return Enum.IsDefined(value) ? value : throw new InvalidDataException($"There is no {typeof(T).Name} {value}");
    }

    /// <summary>A position in a list of the given length.</summary>
    public static int ReadIndex(this BinaryReader reader, int count)
    {
        var index = reader.ReadInt32();
        return index >= 0 && index < count ? index : throw new InvalidDataException($"There is no entry {index} among {count}");
    }

    /// <summary>A tally that only grows. No battle comes near the limit, and sums of such numbers cannot overflow.</summary>
    public static int ReadAmount(this BinaryReader reader)
    {
        var amount = reader.ReadInt32();
        return amount is >= 0 and <= LargestAmount ? amount : throw new InvalidDataException($"{amount} is no plausible amount");
    }

    private static int ReadCountryId(this BinaryReader reader, Func<int, IPlayer?> findPlayer)
    {
        var id = reader.ReadInt32();
        return findPlayer(id) != null ? id : throw new InvalidDataException($"Country {id} takes no part in the battle");
    }
}
