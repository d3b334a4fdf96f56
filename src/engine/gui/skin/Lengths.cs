using Myra.Graphics2D;

namespace MapRoom.Engine.Gui;

/// <summary>Templates and styles are written in pixels at 100 %; everything built from them is in pixels of the screen.</summary>
public readonly record struct Lengths(float Scale)
{
    private const float Width = 1280, Height = 720, StepsInOne = 4;

    /// <summary>1.5 at 1920x1080, 2 at 2560x1440, 3 at 3840x2160; never below 1.</summary>
    public static Lengths For(int width, int height) =>
        new(Math.Max(1, MathF.Floor(Math.Min(width / Width, height / Height) * StepsInOne) / StepsInOne));

    public int Of(int length) => (int)MathF.Round(length * Scale, MidpointRounding.AwayFromZero);

    public Thickness Of(Thickness sides) => new(Of(sides.Left), Of(sides.Top), Of(sides.Right), Of(sides.Bottom));

    /// <summary>Converts back to 100 %. The scale is at least 1, so the template's number is recovered exactly.</summary>
    public int Back(int pixels) => (int)MathF.Round(pixels / Scale, MidpointRounding.AwayFromZero);

    public Thickness Back(Thickness sides) => new(Back(sides.Left), Back(sides.Top), Back(sides.Right), Back(sides.Bottom));
}
