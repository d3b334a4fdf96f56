using Microsoft.Xna.Framework;
using Vector2 = System.Numerics.Vector2;

namespace MapRoom.Engine.Graphics;

/// <summary>
/// A label centred on a ground position. The angle is in radians, counter-clockwise; spacing is a fraction of the letter height.
/// </summary>
public readonly record struct GroundWord(
    string Text, Vector2 Middle, float Angle, float LetterHeight, int Pixels, float Spacing, Color Ink, Color Glow);
