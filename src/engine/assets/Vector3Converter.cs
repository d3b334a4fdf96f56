using System.Numerics;

namespace MapRoom.Engine.Assets;

internal sealed class Vector3Converter() : NumbersConverter<Vector3>(shortest: 3, longest: 3)
{
    protected override Vector3 ToValue(float[] numbers) => new(numbers);

    protected override float[] ToNumbers(Vector3 value) => [value.X, value.Y, value.Z];
}
