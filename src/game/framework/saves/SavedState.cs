namespace MapRoom.Framework;

/// <summary>How every part of a saved battle is written: little-endian, texts and blocks after their length.</summary>
public static class SavedState
{
    public static byte[] Write(Action<BinaryWriter> write)
    {
        using var buffer = new MemoryStream();
        write(new BinaryWriter(buffer));
        return buffer.ToArray();
    }

    public static BinaryReader Read(byte[] state) => new(new MemoryStream(state, writable: false));

    public static void WriteBlock(this BinaryWriter writer, byte[] block)
    {
        writer.Write(block.Length);
        writer.Write(block);
    }

    public static byte[] ReadBlock(this BinaryReader reader) => reader.ReadBytes(reader.ReadCount(sizeof(byte)));

    /// <summary>A province's id. Maps hold theirs in 16 bits; a greater one is damage, and would fill the memory.</summary>
    public static int ReadProvinceId(this BinaryReader reader)
    {
        var id = reader.ReadInt32();
        return id <= short.MaxValue ? id : throw new InvalidDataException($"There is no province {id}");
    }

    /// <summary>The number of entries that follow. More than the bytes left can hold is damage, and would fill the memory.</summary>
    public static int ReadCount(this BinaryReader reader, int bytesOfEach)
    {
        var count = reader.ReadInt32();
        var left = reader.BaseStream.Length - reader.BaseStream.Position;
        return count >= 0 && (long)count * bytesOfEach <= left
            ? count
            : throw new InvalidDataException($"{count} entries of {bytesOfEach} bytes don't fit into the {left} bytes left");
    }
}
