using Microsoft.Xna.Framework;
using Vector2 = System.Numerics.Vector2;

namespace MapRoom.Engine.Graphics;

/// <summary>A word around a place of the ground. The angle is in radians against the sun; spacing is a part of the letter height.</summary>
public readonly record struct GroundWord(string Text, Vector2 Middle, float Angle, float LetterHeight, int Pixels, float Spacing, Color Ink, Color Glow);
