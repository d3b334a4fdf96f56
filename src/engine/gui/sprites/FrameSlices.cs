namespace MapRoom.Engine.Gui;

/// <summary>A frame's size and how much of each side keeps its size when it is stretched.</summary>
internal sealed record FrameSlices(int w, int h, int left = 0, int top = 0, int right = 0, int bottom = 0);
