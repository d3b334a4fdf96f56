namespace MapRoom.Engine.Graphics;

/// <summary>An animation clip of a model.</summary>
public sealed record SolidClip(float seconds, bool loop, SolidTrack[] tracks, SolidMarker[] markers);
