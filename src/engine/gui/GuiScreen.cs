using MapRoom.Engine.Assets;
using MapRoom.Engine.Graphics;
using MapRoom.Engine.Input;
using MapRoom.Engine.Texts;
using Microsoft.Xna.Framework;
using Myra.Graphics2D.UI;

namespace MapRoom.Engine.Gui;

/// <summary>
/// The GUI root, drawn above all worlds. Hosts call <see cref="Draw"/> once a frame; the headless host lays out without rendering.
/// </summary>
public sealed class GuiScreen : IDisposable
{
    private readonly Screen _screen;
    private readonly ContentFolder _content;
    private readonly TextBook _texts;
    private readonly InputService _input;
    private readonly LargePictures _largePictures;
    private readonly Desktop? _desktop;
    private readonly HeadlessMouse _headlessMouse;

    public GuiScreen(Screen screen, ContentFolder content, TextBook texts, InputService input)
    {
        _screen = screen;
        _content = content;
        _texts = texts;
        _input = input;
        _largePictures = new LargePictures(content, texts, screen.Device);
        Skin.Use(content, texts, _largePictures, Lengths.For(screen.Width, screen.Height), screen.Device);
        Root = new DisplayGroup();
        Keyboard = new KeyboardFocus(Root, input);
        _headlessMouse = new HeadlessMouse(Root, input);
        if (screen.Device != null)
            _desktop = MyraInput.Connect(new Desktop { Root = Root, BoundsFetcher = () => Bounds }, input);
        screen.SizeChanged += Rescale;
        texts.LanguageChanged += Reword;
    }

    public DisplayGroup Root { get; }

    public KeyboardFocus Keyboard { get; }

    private Rectangle Bounds => new(0, 0, _screen.Width, _screen.Height);

    public void Draw()
    {
        if (_desktop != null)
        {
            HideLostTooltip(_desktop);
            RaiseTooltip(_desktop);
            _desktop.Render();
            return;
        }
        Root.Arrange(Bounds);
        _headlessMouse.Update();
    }

    /// <summary>Forgets the focus and the press in progress: they were meant for a window that is no longer on top.</summary>
    public void CancelInput()
    {
        Keyboard.Clear();
        MyraInput.StartPress();
    }

    /// <summary>Tells the world below whether the mouse is over the GUI. Called once a frame, before input is handled.</summary>
    public void FollowMouse()
    {
        var mouse = _input.MousePosition;
        _input.IsOverInterface = _input.IsCaptured || ControlPath.At(Root, new((int)mouse.X, (int)mouse.Y)) != null;
    }

    /// <summary>Clicks the control at "SomeWindow/button". Throws with the reason when a player could not click it.</summary>
    public void Click(string path)
    {
        Root.Arrange(Bounds);
        if (ControlPath.Click(Root, path) is TextInput field)
            Keyboard.Focus(field);
    }

    public void Dispose()
    {
        _screen.SizeChanged -= Rescale;
        _texts.LanguageChanged -= Reword;
        _desktop?.Dispose();
        Skin.Current.Dispose();
        _largePictures.Dispose();
    }

    /// <summary>
    /// Myra hides a tooltip when the mouse leaves its control, but one that closes or loses its text under the mouse is never left.
    /// </summary>
    private static void HideLostTooltip(Desktop desktop)
    {
        if (desktop.Tooltip?.Tag is Widget owner
            && (owner.Tooltip == null || !ControlPath.IsShown(owner) || !DisplayGroup.AllowsInput(owner)))
            desktop.HideTooltip();
    }

    /// <summary>At the lower edge Myra puts a tooltip under the mouse, which then leaves the control and so ends the tooltip.</summary>
    private void RaiseTooltip(Desktop desktop)
    {
        if (desktop.Tooltip is not { } tooltip)
            return;
        var size = tooltip.Measure(Bounds.Size);
        if (new Rectangle(tooltip.Left, tooltip.Top, size.X, size.Y).Contains(_input.MousePosition))
            tooltip.Top = (int)_input.MousePosition.Y - size.Y;
    }

    /// <summary>Everything that is open stays open, in its new size.</summary>
    private void Rescale()
    {
        var old = Skin.Current;
        var lengths = Lengths.For(_screen.Width, _screen.Height);
        if (lengths == old.Lengths)
            return;
        new Rescaler(old, Skin.Use(_content, _texts, _largePictures, lengths, _screen.Device)).Apply(Root);
        old.Dispose();
    }

    private void Reword()
    {
        foreach (var widget in Root.GetChildren(recursive: true))
            (widget as IReworded)?.ShowAgain();
    }
}
