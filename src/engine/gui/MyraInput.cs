using MapRoom.Engine.Input;
using Myra;
using Myra.Graphics2D.UI;

namespace MapRoom.Engine.Gui;

/// <summary>Feeds Myra the game's queued mouse state, one change per frame, so that no click is lost.</summary>
internal static class MyraInput
{
    private const float NotchesToWheel = 120;

    /// <summary>Counts the presses of the mouse: a click begins and ends on one control within one press.</summary>
    public static int Press { get; private set; }

    /// <summary>No earlier press can become a click any more.</summary>
    public static void StartPress() => Press++;

    public static Desktop Connect(Desktop desktop, InputService input)
    {
        var wheel = 0f;
        MyraEnvironment.MouseInfoGetter = () =>
        {
            if (input.WentDown(MouseButton.Left))
                StartPress();
            return new MouseInfo
            {
                Position = new((int)input.MousePosition.X, (int)input.MousePosition.Y),
                IsLeftButtonDown = input.IsDown(MouseButton.Left),
                Wheel = wheel += input.Wheel * NotchesToWheel,
            };
        };
        MyraEnvironment.DownKeysGetter = static keys => Array.Clear(keys); // the keys belong to KeyboardFocus
        return desktop;
    }
}
