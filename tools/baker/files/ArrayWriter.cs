using System.Runtime.InteropServices;

namespace MapRoom.Baker;

/// <summary>Writes arrays of plain values, each behind its length, for the game's <see cref="ArrayReader"/>.</summary>
public sealed class ArrayWriter
{
    private readonly MemoryStream _bytes = new();

    public void Add<T>(ReadOnlySpan<T> values) where T : unmanaged
    {
        _bytes.Write(BitConverter.GetBytes(values.Length));
        _bytes.Write(MemoryMarshal.AsBytes(values));
    }

    public void AddRows<T>(IReadOnlyCollection<T[]> rows) where T : unmanaged
    {
        Add<int>([.. rows.Select(row => row.Length)]);
        Add<T>([.. rows.SelectMany(row => row)]);
    }

    public byte[] ToBytes() => _bytes.ToArray();
}
