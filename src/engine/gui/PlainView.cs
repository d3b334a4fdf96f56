namespace MapRoom.Engine.Gui;

/// <summary>A template without code of its own.</summary>
public sealed class PlainView : View;
