using System.Numerics;

namespace MapRoom.Playback;

/// <summary>One entry of the asset "sprites/effects/effects": a picture with the frames of an effect.</summary>
/// <param name="pivot">The point of a frame that stands at the effect's place, from its upper left corner.</param>
public sealed record EffectSheet(int columns, int rows, float seconds, Vector2 pivot, float worldWidth);
