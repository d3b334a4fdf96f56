namespace MapRoom.Engine.Graphics;

/// <summary>A motion of a model's parts.</summary>
public sealed record SolidClip(float seconds, bool loop, SolidTrack[] tracks, SolidMarker[] markers);
