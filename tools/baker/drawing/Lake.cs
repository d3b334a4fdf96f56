namespace MapRoom.Baker;

public sealed record Lake(string name, float[] ring);
