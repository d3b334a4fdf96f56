namespace MapRoom.Engine.Input;

/// <summary>A release of the left mouse button: its serial number, and the seconds that surely lie between it and the one before.</summary>
public readonly record struct Click(int Number, float PauseBefore);
