/*
 * Carries one river's lines, which share a single width.
 */
namespace MapRoom.Baker;

public sealed record River(string name, int width, float[][] lines);
