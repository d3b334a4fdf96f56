using MapRoom.Engine.Graphics;

namespace MapRoom.Engine.Assets;

internal sealed class RgbaConverter() : NumbersConverter<Rgba>(shortest: 3, longest: 4)
{
    protected override Rgba ToValue(float[] numbers) => new(numbers[0], numbers[1], numbers[2], numbers.Length > 3 ? numbers[3] : 1);

    protected override float[] ToNumbers(Rgba value) => [value.R, value.G, value.B, value.A];
}
