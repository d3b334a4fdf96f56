/*
 * Inherits the seeded generator unchanged; each instance keeps its own sequence.
 */
namespace MapRoom.Framework;

public sealed class LookRandom(int seed) : EngineRandom(seed), ILookRandom;
