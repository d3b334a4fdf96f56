namespace MapRoom.Framework;

/// <summary>A run of entries from one index to another.</summary>
public readonly record struct Range<T>(T startIndex, T endIndex);
