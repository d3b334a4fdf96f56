namespace MapRoom.Saves;

/// <summary>The container format of a saved battle: the chunk count, then each chunk's id, length and bytes.</summary>
public static class BattleProgressBlob
{
    private const int MinBytesOfChunk = sizeof(byte) + sizeof(int);

    public static byte[] Write(IReadOnlyList<IBattleProgressChunk> chunks) => SavedState.Write(writer =>
    {
        var ids = new HashSet<string>();
        writer.Write(chunks.Count);
        foreach (var chunk in chunks)
        {
            if (!ids.Add(chunk.progressChunkId))
                throw new InvalidOperationException(
                    $"Two parts of the battle are saved as '{chunk.progressChunkId}'; give {chunk.GetType().Name} an id of its own");
            writer.Write(chunk.progressChunkId);
            writer.WriteBlock(chunk.GetInternalProgressChunkState());
        }
    });

    /// <summary>Parses the whole container before any chunk is restored.</summary>
    public static List<(string Id, byte[] State)> Read(byte[] blob)
    {
        var reader = SavedState.Read(blob);
        var chunks = new List<(string, byte[])>();
        for (var left = reader.ReadCount(MinBytesOfChunk); left > 0; left--)
            chunks.Add((reader.ReadString(), reader.ReadBlock()));
        var surplus = blob.Length - reader.BaseStream.Position;
        return surplus == 0 ? chunks : throw new InvalidDataException($"{surplus} bytes follow the last part of the saved battle");
    }
}
