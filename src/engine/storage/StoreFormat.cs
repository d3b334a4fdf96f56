using System.IO.Compression;

namespace MapRoom.Engine.Storage;

/// <summary>The bytes of a store: the number of entries, then each one's key, kind and value.</summary>
internal static class StoreFormat
{
    private enum Kind : byte
    {
        Number,
        Text,
        Blob,
        PackedBlob,
    }

    public static byte[] Write(KeyValuePair<string, object>[] values)
    {
        var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        writer.Write(values.Length);
        foreach (var (key, value) in values)
        {
            writer.Write(key);
            Write(writer, value);
        }
        return stream.ToArray();
    }

    /// <summary>Null when the bytes are truncated or corrupt.</summary>
    public static Dictionary<string, object>? TryRead(ReadOnlyMemory<byte> state)
    {
        try
        {
            return Read(state);
        }
        catch (Exception error) when (error is IOException or FormatException or InvalidDataException)
        {
            return null;
        }
    }

    private static Dictionary<string, object> Read(ReadOnlyMemory<byte> state)
    {
        using var reader = new BinaryReader(new MemoryStream(state.ToArray()));
        var values = new Dictionary<string, object>();
        for (var left = reader.ReadInt32(); left > 0; left--)
            values[reader.ReadString()] = ReadValue(reader);
        return reader.BaseStream.Position == state.Length ? values : throw new InvalidDataException("Bytes follow the last entry");
    }

    private static void Write(BinaryWriter writer, object value)
    {
        switch (value)
        {
            case int number:
                writer.Write((byte)Kind.Number);
                writer.Write(number);
                break;
            case string text:
                writer.Write((byte)Kind.Text);
                writer.Write(text);
                break;
            case byte[] blob:
                var packed = Pack(blob);
                writer.Write((byte)Kind.PackedBlob);
                writer.Write(packed.Length);
                writer.Write(packed);
                break;
        }
    }

    private static object ReadValue(BinaryReader reader) => (Kind)reader.ReadByte() switch
    {
        Kind.Number => reader.ReadInt32(),
        Kind.Text => reader.ReadString(),
        Kind.Blob => ReadBlob(reader), // older versions did not compress
        Kind.PackedBlob => Unpack(ReadBlob(reader)),
        var kind => throw new InvalidDataException($"There are no values of kind {kind}"),
    };

    private static byte[] ReadBlob(BinaryReader reader)
    {
        var length = reader.ReadInt32();
        return length >= 0 && length <= reader.BaseStream.Length - reader.BaseStream.Position
            ? reader.ReadBytes(length)
            : throw new InvalidDataException($"The store ends within a blob of {length} bytes");
    }

    /// <summary>A battle's units resemble each other, so a saved battle shrinks to a fraction.</summary>
    private static byte[] Pack(byte[] blob)
    {
        var packed = new MemoryStream();
        using (var stream = new DeflateStream(packed, CompressionLevel.Fastest))
            stream.Write(blob);
        return packed.ToArray();
    }

    private static byte[] Unpack(byte[] packed)
    {
        using var stream = new DeflateStream(new MemoryStream(packed), CompressionMode.Decompress);
        var blob = new MemoryStream();
        stream.CopyTo(blob);
        return blob.ToArray();
    }
}
