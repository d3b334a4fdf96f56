using MapRoom.Engine.Input;
using Myra;
using Myra.Graphics2D.UI;
using Key = MapRoom.Engine.Input.Key;

namespace MapRoom.Engine.Gui;

/// <summary>Lets the controls see the same mouse and keys as the game: one change a frame, so that no click is lost.</summary>
internal static class MyraInput
{
    private const float NotchesToWheel = 120;

    /// <summary>Counts the presses of the mouse: a click begins and ends on one control within one press.</summary>
    public static int Press { get; private set; }

    public static Desktop Connect(Desktop desktop, InputService input)
    {
        var wheel = 0f;
        MyraEnvironment.MouseInfoGetter = () =>
        {
            Press += input.WentDown(MouseButton.Left) ? 1 : 0;
            return new MouseInfo
            {
                Position = new((int)input.MousePosition.X, (int)input.MousePosition.Y),
                IsLeftButtonDown = input.IsDown(MouseButton.Left),
                Wheel = wheel += input.Wheel * NotchesToWheel,
            };
        };
        MyraEnvironment.DownKeysGetter = keys =>
        {
            for (var i = 0; i < keys.Length; i++)
                keys[i] = input.IsDown((Key)i);
        };
        return desktop;
    }
}
