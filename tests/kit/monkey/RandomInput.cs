using System.Numerics;

namespace MapRoom.Tests.Kit;

/// <summary>One random click, drag, turn of the wheel or key press at a time.</summary>
public sealed class RandomInput(ScriptedRandom dice)
{
    private const float Frame = 1 / 60f;
    private static readonly Key[] Keys = [Key.Escape, Key.Escape, Key.Tab, Key.Tab, Key.Enter, Key.Enter, Key.Space, Key.Left, Key.Down];

    private readonly Dictionary<string, int> _clicks = [];
    private TestedGame _game = null!;

    public void Act(TestedGame game)
    {
        _game = game;
        switch (dice.Between(0, 100))
        {
            case < 40:
                Click(ChooseControl());
                break;
            case < 58:
                Click(ChooseMapPixel());
                break;
            case < 68:
                Drag(ChooseMapPixel(), ChooseMapPixel());
                break;
            case < 71:
                _game.Input.Move(ChoosePixel());
                _game.Input.Turn(dice.Between(-2, 4));
                break;
            case < 77:
                PressKeyWithinClick(dice.Between(0, 2) == 0 ? ChooseControl() : ChooseMapPixel());
                break;
            case < 85:
                GiveOrder();
                break;
            default:
                _game.Press(Choose(Keys));
                break;
        }
    }

    /// <summary>Clicks own troops and then a neighbour. Chance alone seldom gets that far.</summary>
    private void GiveOrder()
    {
        if (!_game.IsInBattle || _game.Get<IBattle>().userPlayer.army.troopsProvinces.ToArray() is not [_, ..] provinces)
            return;
        var source = _game.Get<IBattle>().GetProvinceBy(Choose(provinces));
        if (_game.TopWindow == nameof(BattleHudWidget) && _game.CanUserMove())
            _game.Get<IMapViewCamera>().MoveTo(source.center, duration: Frame, delay: 0);
        _game.Pass(3 * Frame);
        _game.ClickMap(source.id);
        Click(ChooseMapPixel());
    }

    /// <summary>Now and then a double click, whose second half must not close what the first has opened.</summary>
    private void Click(Vector2 pixel)
    {
        var before = _game.Get<IGuiEngine>().topMostWidget;
        ClickOnce(pixel);
        if (dice.Between(0, 6) != 0)
            return;
        var opened = _game.Get<IGuiEngine>().topMostWidget as GuiWidget;
        ClickOnce(pixel);
        if (opened != null && opened != before && !opened.closesBelowOthers)
            Assert.True(opened.isOpen, $"A double click has closed the {opened.GetType().Name} that it had opened");
    }

    private void ClickOnce(Vector2 pixel)
    {
        ChangeButton(isDown: true, pixel);
        ChangeButton(isDown: false, pixel);
    }

    /// <summary>After a long hold the troops follow the mouse, after a short one the map.</summary>
    private void Drag(Vector2 from, Vector2 to)
    {
        ChangeButton(isDown: true, from);
        _game.Pass(dice.Between(0, 5) == 0 ? Frame : 0.5f);
        _game.Input.Move(to);
        _game.Pass(3 * Frame);
        ChangeButton(isDown: false, to);
    }

    private void PressKeyWithinClick(Vector2 pixel)
    {
        ChangeButton(isDown: true, pixel);
        _game.Press(Choose(Keys));
        _game.Pass(dice.Between(0, 40) * Frame);
        ChangeButton(isDown: false, pixel);
    }

    private void ChangeButton(bool isDown, Vector2 pixel)
    {
        _game.Input.Change(MouseButton.Left, isDown, pixel);
        _game.Pass(Frame);
    }

    /// <summary>Prefers the buttons that lead on and those it has tried least, or it would hardly ever reach the deeper windows.</summary>
    private Vector2 ChooseControl()
    {
        if (ControlPath.FindReachable(_game.Get<GuiScreen>().Root).ToArray() is not [_, ..] plates)
            return ChoosePixel();
        if (dice.Between(0, 3) == 0 && Array.FindAll(plates, plate => plate.StyleName == "primary") is [_, ..] leadingOn)
            plates = leadingOn;
        else if (dice.Between(0, 2) == 0)
            plates = [.. plates.GroupBy(plate => _clicks.GetValueOrDefault(NameOf(plate))).MinBy(equals => equals.Key)!];
        var chosen = Choose(plates);
        _clicks[NameOf(chosen)] = _clicks.GetValueOrDefault(NameOf(chosen)) + 1;
        var centre = ControlPath.CentreOf(chosen);
        return new Vector2(centre.X, centre.Y);
    }

    /// <summary>The rows of a list share one name.</summary>
    private static string NameOf(Plate plate) => string.Join('/', ControlPath.SelfAndParents(plate).Select(widget => widget.Id));

    /// <summary>Mostly the user's troops and their neighbours, or it would hardly ever give an order.</summary>
    private Vector2 ChooseMapPixel()
    {
        if (!_game.IsInBattle || dice.Between(0, 5) == 0)
            return ChoosePixel();
        var battle = _game.Get<IBattle>();
        var selected = _game.Get<ISelectedProvince>().id;
        var provinces = selected < 0
            ? battle.userPlayer.army.troopsProvinces
            : battle.GetProvinceNeighbours(selected).Select(link => link.provinceId);
        var pixels = provinces.Select(id => _game.Get<Camera>().ToScreen(battle.GetProvinceBy(id).center)).Where(IsOnScreen).ToArray();
        return pixels.Length > 0 ? Choose(pixels) : ChoosePixel();
    }

    private bool IsOnScreen(Vector2 pixel) =>
        pixel is { X: >= 0, Y: >= 0 } && pixel.X < _game.Screen.Width && pixel.Y < _game.Screen.Height;

    private Vector2 ChoosePixel() => new(dice.Between(0, _game.Screen.Width), dice.Between(0, _game.Screen.Height));

    private T Choose<T>(T[] items) => items[dice.Between(0, items.Length)];
}
