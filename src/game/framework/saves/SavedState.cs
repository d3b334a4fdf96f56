namespace MapRoom.Framework;

/// <summary>The encoding of all chunks: little-endian, with length-prefixed strings and blocks.</summary>
public static class SavedState
{
    /// <summary>A save has a block for every unit, so buffers are reused. A stack, because blocks are written inside blocks.</summary>
    [ThreadStatic]
    private static Stack<BinaryWriter>? _idleWriters;

    public static byte[] Write(Action<BinaryWriter> write)
    {
        _idleWriters ??= [];
        var writer = _idleWriters.TryPop(out var idle) ? idle : new BinaryWriter(new MemoryStream());
        var buffer = (MemoryStream)writer.BaseStream;
        buffer.SetLength(0);
        write(writer);
        var state = buffer.ToArray();
        _idleWriters.Push(writer);
        return state;
    }

    public static BinaryReader Read(byte[] state) => new(new MemoryStream(state, writable: false));

    public static void WriteBlock(this BinaryWriter writer, byte[] block)
    {
        writer.Write(block.Length);
        writer.Write(block);
    }

    public static byte[] ReadBlock(this BinaryReader reader) => reader.ReadBytes(reader.ReadCount(sizeof(byte)));

    public static void WriteNumbers(this BinaryWriter writer, IReadOnlyList<int> numbers)
    {
        writer.Write(numbers.Count);
        for (var i = 0; i < numbers.Count; i++)
            writer.Write(numbers[i]);
    }

    public static int[] ReadNumbers(this BinaryReader reader)
    {
        var numbers = new int[reader.ReadCount(sizeof(int))];
        for (var i = 0; i < numbers.Length; i++)
            numbers[i] = reader.ReadInt32();
        return numbers;
    }

    /// <summary>Maps store province ids in 16 bits; a larger one is corrupt and would cause a huge allocation.</summary>
    public static int ReadProvinceId(this BinaryReader reader)
    {
        var id = reader.ReadInt32();
        return id <= short.MaxValue ? id : throw new InvalidDataException($"There is no province {id}");
    }

    /// <summary>Reads a count. One that exceeds the bytes left is corrupt and would cause a huge allocation.</summary>
    public static int ReadCount(this BinaryReader reader, int bytesOfEach)
    {
        var count = reader.ReadInt32();
        var left = reader.BaseStream.Length - reader.BaseStream.Position;
        return count >= 0 && (long)count * bytesOfEach <= left
            ? count
            : throw new InvalidDataException($"{count} entries of {bytesOfEach} bytes don't fit into the {left} bytes left");
    }
}
