namespace MapRoom.Framework;

/// <summary>What an object keeps in order to sign off from the <see cref="MemoryProfiler"/>.</summary>
public sealed record ObjectMemoryMetadata(uint objectId, int sectionNo);
