namespace MapRoom.Baker;

/// <summary>The drawing's main file. Each common border of two provinces is one arc of x, y, x, y…</summary>
public sealed record DrawingFile(int width, int height, DrawnProvince[] provinces, float[][] arcs);
