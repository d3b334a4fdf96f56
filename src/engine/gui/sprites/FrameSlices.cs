namespace MapRoom.Engine.Gui;

/// <summary>A nine-slice frame: its size and its fixed borders.</summary>
internal sealed record FrameSlices(int w, int h, int left = 0, int top = 0, int right = 0, int bottom = 0);
