namespace MapRoom.Engine.Gui;

/// <summary>Children from left to right, each in the middle of the row's height.</summary>
public sealed class Row() : LinearPanel(isColumn: false);
