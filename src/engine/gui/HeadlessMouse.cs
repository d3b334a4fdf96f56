/*
 * Compares the mouse state once per Update and passes presses, releases and wheel turns to the
 * controls under the pointer. Plates that took a press are remembered until the button is up,
 * because only those may receive the release.
 */
using MapRoom.Engine.Input;
using Microsoft.Xna.Framework;
using Myra.Graphics2D.UI;

namespace MapRoom.Engine.Gui;

/// <summary>Hands the mouse to the controls where there is no graphics device, and so no Myra desktop to do it.</summary>
internal sealed class HeadlessMouse(Widget root, InputService input)
{
    private readonly List<Plate> _pressed = [];

    private Point Pixel => new((int)input.MousePosition.X, (int)input.MousePosition.Y);

    public void Update()
    {
        if (input.WentDown(MouseButton.Left))
            Press();
        else if (_pressed.Count > 0 && !input.IsDown(MouseButton.Left))
            Release();
        // The innermost enabled area that allows input takes the wheel; areas around it get
        // nothing.
        if (input.Wheel != 0 && FindUnderMouse<ScrollArea>().Find(DisplayGroup.AllowsInput) is { } area)
            area.OnMouseWheel(input.Wheel);
    }

    private void Press()
    {
        MyraInput.StartPress();
        _pressed.AddRange(FindUnderMouse<Plate>());
        _pressed.ForEach(static plate => plate.OnTouchDown());
    }

    private void Release()
    {
        // The pressed plates and those under the mouse are both settled before any plate is told,
        // so a handler that closes or moves a window cannot change who gets the release. A plate
        // the mouse has left is merely unpressed.
        var pressed = _pressed.ToArray();
        var underMouse = FindUnderMouse<Plate>();
        _pressed.Clear();
        foreach (var plate in pressed)
            if (underMouse.Contains(plate))
                plate.OnTouchUp();
            else
                plate.IsPressed = false;
    }

    /// <summary>The innermost first.</summary>
    private List<T> FindUnderMouse<T>() where T : Widget =>
        [.. ControlPath.SelfAndParents(ControlPath.At(root, Pixel)).OfType<T>().Where(static control => control.Enabled)];
}
