namespace MapRoom.Engine.Storage;

/// <summary>The bytes of a store: the number of entries, then each one's key, kind and value.</summary>
internal static class StoreFormat
{
    private enum Kind : byte
    {
        Number,
        Text,
        Blob,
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

    public static Dictionary<string, object> Read(ReadOnlyMemory<byte> state)
    {
        using var reader = new BinaryReader(new MemoryStream(state.ToArray()));
        var values = new Dictionary<string, object>();
        for (var left = reader.ReadInt32(); left > 0; left--)
            values[reader.ReadString()] = ReadValue(reader);
        return values;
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
                writer.Write((byte)Kind.Blob);
                writer.Write(blob.Length);
                writer.Write(blob);
                break;
        }
    }

    private static object ReadValue(BinaryReader reader) => (Kind)reader.ReadByte() switch
    {
        Kind.Number => reader.ReadInt32(),
        Kind.Text => reader.ReadString(),
        _ => reader.ReadBytes(reader.ReadInt32()),
    };
}
