using System.Text;

namespace MapRoom.Profile;

/// <summary>
/// A profile as the cloud keeps it: the number of pairs, then each key and value as UTF-8 after its length in groups of seven
/// bits, padded to whole blocks of 4096 bytes.
/// </summary>
internal static class CloudPayload
{
    public const int BlockSize = 4096;

    /// <summary>Many times what every country and mission can fill.</summary>
    private const int MaxPairs = 10_000;

    private static readonly UTF8Encoding Strict = new(encoderShouldEmitUTF8Identifier: false, throwOnInvalidBytes: true);

    /// <summary>Returns the buffer, or a new one when the pairs need another number of blocks.</summary>
    public static byte[] Write(Dictionary<string, string> pairs, byte[] buffer)
    {
        using var stream = new MemoryStream(buffer.Length);
        using var writer = new BinaryWriter(stream, Strict);
        writer.Write(pairs.Count);
        foreach (var (key, value) in pairs)
        {
            writer.Write(key);
            writer.Write(value);
        }
        var size = ((int)stream.Length + BlockSize - 1) / BlockSize * BlockSize;
        var payload = buffer.Length == size ? buffer : new byte[size];
        stream.SetLength(size);
        stream.GetBuffer().AsSpan(0, size).CopyTo(payload);
        return payload;
    }

    /// <summary>Throws an <see cref="InvalidDataException"/> for every kind of damage.</summary>
    public static Dictionary<string, string> Read(byte[] payload)
    {
        try
        {
            return ReadPairs(payload);
        }
        catch (Exception error) when (error is EndOfStreamException or FormatException or DecoderFallbackException)
        {
            throw new InvalidDataException($"The payload cannot be decoded: {error.Message}", error);
        }
    }

    /// <summary>The account that the saved profile was connected to. Throws like <see cref="Read"/>.</summary>
    public static string? FindAccountId(byte[] payload) => Read(payload).GetValueOrDefault(ProfileKeys.SocialAccount);

    private static Dictionary<string, string> ReadPairs(byte[] payload)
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

    /// <summary>Every profile has at least its date, so no pairs means a file of zeros.</summary>
    private static int ReadCount(BinaryReader reader)
    {
        var count = reader.ReadInt32();
        return count is > 0 and <= MaxPairs ? count : throw new InvalidDataException($"The payload claims {count} pairs");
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
