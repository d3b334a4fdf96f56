namespace MapRoom.Engine.Gui;

/// <summary>Children from top to bottom.</summary>
public sealed class Column() : LinearPanel(isColumn: true);
