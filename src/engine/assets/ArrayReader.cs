using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace MapRoom.Engine.Assets;

/// <summary>Reads length-prefixed arrays of unmanaged values, as the map baker writes them.</summary>
public sealed class ArrayReader(byte[] bytes)
{
    private int _place;

    public T[] Next<T>() where T : unmanaged
    {
        var length = MemoryMarshal.Read<int>(bytes.AsSpan(_place));
        var size = length * Unsafe.SizeOf<T>();
        var values = MemoryMarshal.Cast<byte, T>(bytes.AsSpan(_place + sizeof(int), size)).ToArray();
        _place += sizeof(int) + size;
        return values;
    }

    /// <summary>A jagged array: all row lengths first, then all values.</summary>
    public T[][] NextRows<T>() where T : unmanaged
    {
        var lengths = Next<int>();
        var values = Next<T>();
        var rows = new T[lengths.Length][];
        for (int i = 0, start = 0; i < rows.Length; start += lengths[i++])
            rows[i] = values[start..(start + lengths[i])];
        return rows;
    }
}
