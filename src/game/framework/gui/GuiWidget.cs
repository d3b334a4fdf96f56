using MapRoom.Engine.Gui;

namespace MapRoom.Framework;

/// <summary>Base of every window.</summary>
public abstract class GuiWidget : View;
