using System.Numerics;

namespace MapRoom.Engine.Assets;

internal sealed class Vector2Converter() : NumbersConverter<Vector2>(shortest: 2, longest: 2)
{
    protected override Vector2 ToValue(float[] numbers) => new(numbers);

    protected override float[] ToNumbers(Vector2 value) => [value.X, value.Y];
}
