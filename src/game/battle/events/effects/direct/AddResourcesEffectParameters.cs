namespace MapRoom.Events;

/// <summary>A negative range takes resources away.</summary>
public sealed record AddResourcesEffectParameters(int min, int max);
