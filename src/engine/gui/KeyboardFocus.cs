/*
 * Keeps one focused plate and routes keys to it, one kind of action per Update. A mouse press
 * comes first, then Tab, then typing into a text input, then Enter and Space, and last the arrows.
 * Candidates are gathered anew from ControlPath for each move, so windows that open or close need
 * not report here. Moves by key go through MoveTo, which also scrolls, whereas a mouse press only
 * sets the focus.
 */
using MapRoom.Engine.Input;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Input;
using Myra.Graphics2D.UI;

namespace MapRoom.Engine.Gui;

/// <summary>
/// Tab and the arrow keys choose a control, Return and Space press it. The keyboard reaches only what the mouse could click,
/// and scrolls to it; Myra's own focus would walk through covered and closed windows too. A focused text input gets every key but Tab.
/// </summary>
public sealed class KeyboardFocus(Widget root, InputService input)
{
    private const float RepeatDelay = 0.5f, RepeatInterval = 0.1f;

    /// <summary>A control straight ahead wins over a nearer one off to the side.</summary>
    private const float SidewaysCost = 3;

    private static readonly (Key Key, Vector2 Direction)[] Arrows =
        [(Key.Left, -Vector2.UnitX), (Key.Right, Vector2.UnitX), (Key.Up, -Vector2.UnitY), (Key.Down, Vector2.UnitY)];

    /// <summary>
    /// One countdown in seconds serves all four arrows.
    /// </summary>
    private float _untilRepeat;

    public Plate? Focused { get; private set; }

    public void Clear() => Focus(null);

    public void Update(float seconds)
    {
        // A press anywhere but on a reachable text input clears the focus.
        if (input.WentDown(MouseButton.Left))
            Focus(FindInputUnderMouse());
        else if (input.WentDown(Key.Tab))
            FocusNext(input.IsDown(Key.LeftShift) || input.IsDown(Key.RightShift) ? -1 : 1);
        else if (Focused is TextInput field)
            Edit(field);
        else if (input.WentDown(Key.Enter))
            Press(Keys.Enter);
        else if (input.WentDown(Key.Space))
            Press(Keys.Space);
        else
            FollowArrows(seconds);
    }

    internal void Focus(Plate? plate)
    {
        Focused?.HasFocusRing = false;
        Focused = plate;
        plate?.HasFocusRing = true;
    }

    private void MoveTo(Plate plate)
    {
        Focus(plate);
        ControlPath.FindScrollArea(plate)?.Reveal(plate);
    }

    private TextInput? FindInputUnderMouse() =>
        ControlPath.SelfAndParents(ControlPath.At(root, new((int)input.MousePosition.X, (int)input.MousePosition.Y)))
            .OfType<TextInput>().FirstOrDefault(field => ControlPath.IsReachable(root, field));

    private void Edit(TextInput field)
    {
        // Characters typed while the field is locked are dropped, not kept for later.
        if (DisplayGroup.AllowsInput(field))
            foreach (var character in input.Typed)
                field.Type(character);
    }

    private void Press(Keys key)
    {
        // Checked again at the press, as the control may have been covered, locked or scrolled
        // away since it got the focus.
        if (Focused != null && ControlPath.IsReachable(root, Focused))
            Focused.OnKeyDown(key);
    }

    private void FocusNext(int step)
    {
        var plates = FindCandidates();
        if (plates.Count == 0)
            return;
        var index = Focused == null ? -1 : plates.IndexOf(Focused);
        // Without a usable focus, Tab starts at the first plate and Shift+Tab at the last. Adding
        // the count keeps the remainder from going negative: of three plates, stepping back from 0
        // gives (0 - 1 + 3) % 3 = 2.
        MoveTo(index < 0 ? plates[step > 0 ? 0 : ^1] : plates[(index + step + plates.Count) % plates.Count]);
    }

    private void FollowArrows(float seconds)
    {
        foreach (var (key, direction) in Arrows)
            if (Focused != null && input.IsDown(key) && IsMoveDue(key, seconds))
                MoveTo(FindNearest(Focused, direction) ?? Focused);
    }

    private bool IsMoveDue(Key key, float seconds)
    {
        // A fresh press moves at once and restarts the countdown: the next move follows after 0.5
        // seconds, later ones every 0.1 while the key is held.
        if (!input.WentDown(key) && (_untilRepeat -= seconds) > 0)
            return false;
        _untilRepeat = input.WentDown(key) ? RepeatDelay : RepeatInterval;
        return true;
    }

    /// <summary>
    /// Only plates strictly ahead count, which also rules out the starting one. A plate 100 pixels
    /// straight ahead costs 100, one 40 ahead and 30 aside costs 40 + 3 * 30 = 130, so the first
    /// wins. With none ahead the result is null and the focus stays.
    /// </summary>
    private Plate? FindNearest(Plate from, Vector2 direction) => FindCandidates()
        .Select(plate => (Plate: plate, Way: (ControlPath.CentreOf(plate) - ControlPath.CentreOf(from)).ToVector2()))
        .Where(found => Vector2.Dot(found.Way, direction) > 0)
        .OrderBy(found =>
            Vector2.Dot(found.Way, direction) + SidewaysCost * Math.Abs(found.Way.X * direction.Y - found.Way.Y * direction.X))
        .FirstOrDefault().Plate;

    private List<Plate> FindCandidates() =>
        [.. ControlPath.FindReachableByScrolling(root).Where(static plate => plate.AcceptsKeyboardFocus)];
}
