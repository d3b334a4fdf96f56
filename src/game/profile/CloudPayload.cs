using System.Text;

namespace MapRoom.Profile;

/// <summary>
/// A profile as the cloud keeps it: always 4096 bytes, the number of pairs, then each key and value as UTF-8 after its
/// length in groups of seven bits. What follows the last pair means nothing.
/// </summary>
internal static class CloudPayload
{
    public const int Size = 4096;
    private static readonly UTF8Encoding Strict = new(false, throwOnInvalidBytes: true);

    /// <summary>Fails when the pairs do not fit; a cut profile would be a lost one.</summary>
    public static void Write(Dictionary<string, string> pairs, byte[] buffer)
    {
        try
        {
            using var writer = new BinaryWriter(new MemoryStream(buffer), Strict);
            writer.Write(pairs.Count);
            foreach (var (key, value) in pairs)
            {
                writer.Write(key);
                writer.Write(value);
            }
        }
        catch (NotSupportedException error)
        {
            throw new InvalidDataException($"The profile does not fit into the cloud's {buffer.Length} bytes", error);
        }
    }

    public static Dictionary<string, string> Read(byte[] payload)
    {
        using var reader = new BinaryReader(new MemoryStream(payload), Strict);
        var pairs = new Dictionary<string, string>();
        for (var left = ReadCount(reader); left > 0; left--)
        {
            var key = ReadText(reader);
            if (!pairs.TryAdd(key, ReadText(reader)))
                throw new InvalidDataException($"The payload holds «{key}» twice");
        }
        return pairs;
    }

    private static int ReadCount(BinaryReader reader)
    {
        var count = reader.ReadInt32();
        return count >= 0 ? count : throw new InvalidDataException($"The payload claims {count} pairs");
    }

    /// <summary>Checks the length first: a wrong one must not claim gigabytes.</summary>
    private static string ReadText(BinaryReader reader)
    {
        var length = reader.Read7BitEncodedInt();
        if (length < 0 || length > reader.BaseStream.Length - reader.BaseStream.Position)
            throw new InvalidDataException($"The payload ends within a text of {length} bytes");
        return Strict.GetString(reader.ReadBytes(length));
    }
}
