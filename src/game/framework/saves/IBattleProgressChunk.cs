namespace MapRoom.Framework;

/// <summary>One service's part of the saved battle.</summary>
public interface IBattleProgressChunk
{
    /// <summary>Unique among the chunks, and never changed: stored battles name it.</summary>
    string progressChunkId { get; }

    byte[] GetInternalProgressChunkState();

    void RestoreInternalProgressChunkStateFrom(byte[] save);
}
