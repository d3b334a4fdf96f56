namespace MapRoom.Engine.Gui;

/// <summary>Marks a whole number that is not a length in pixels.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class UnscaledAttribute : Attribute;
