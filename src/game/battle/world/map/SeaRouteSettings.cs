namespace MapRoom.World;

/// <summary>A crossing between two ports and the sea provinces that can close it.</summary>
public sealed record SeaRouteSettings(int portA, int portB, int[] lockProvinces);
