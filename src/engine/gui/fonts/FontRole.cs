namespace MapRoom.Engine.Gui;

/// <summary>
/// One kind of text of the style: size, line height, tracking and how far the letters are moved down, in pixels at 100 %.
/// </summary>
internal sealed record FontRole(string Id, string File, int Size, int Line, float Tracking, float Drop);
