using System.Numerics;

namespace MapRoom.Tests.Kit;

/// <summary>
/// Plays with mouse and keys at random. It knows no window by name: it clicks whatever a player could reach, so it covers
/// every new window by itself. A game that it quits is started again from its store.
/// </summary>
public sealed class Monkey : IDisposable
{
    private const float Frame = 1 / 60f, LongestLock = 180;
    private const int StepsBetweenRests = 25;
    private static readonly Key[] Keys = [Key.Escape, Key.Escape, Key.Tab, Key.Tab, Key.Enter, Key.Enter, Key.Space, Key.Left, Key.Down];

    private readonly ScriptedRandom _dice;
    private readonly Store _store = new();
    private TestedGame _game = null!;
    private CoinLedger _ledger = null!;

    /// <param name="battle">Where it begins; at the main menu by default.</param>
    public Monkey(int seed, BattleStart? battle = null)
    {
        _dice = new ScriptedRandom(seed);
        _store.Set(SplashScreen.GDPR_ACCEPTED_KEY, true);
        Start(battle);
    }

    /// <summary>How many steps met each window on top.</summary>
    public SortedDictionary<string, int> Windows { get; } = new(StringComparer.Ordinal);

    private IEnumerable<Plate> Reachable => ControlPath.FindReachable(_game.Get<GuiScreen>().Root);

    public void Play(int steps)
    {
        for (var step = 1; step <= steps; step++)
        {
            try
            {
                TakeStep(rests: step % StepsBetweenRests == 0);
            }
            catch (Exception error)
            {
                throw new InvalidOperationException($"Step {step}, after: {string.Join(" | ", _game.LogLines.TakeLast(12))}", error);
            }
        }
    }

    public void Dispose() => _game.Dispose();

    private void Start(BattleStart? battle)
    {
        _game = new TestedGame(_store, seed: _dice.Between(0, int.MaxValue), battle: battle);
        _game.WaitUntil(() => !_game.Get<LoadingController>().isLoading, "the game has started");
        _ledger = new CoinLedger(_game);
    }

    private void TakeStep(bool rests)
    {
        var window = _game.TopWindow ?? "none";
        Windows[window] = Windows.GetValueOrDefault(window) + 1;
        Act();
        _game.Pass(_dice.Between(1, 14) * Frame);
        if (rests && _game.Host.ExitCode == null)
            Rest();
        _ledger.Check();
        _ledger.TopUp();
        if (_game.Host.ExitCode is not { } exitCode)
            return;
        Assert.Equal(0, exitCode);
        _game.Dispose();
        Start(battle: null);
    }

    private void Rest()
    {
        _game.Input.Change(MouseButton.Left, isDown: false, _game.Input.MousePosition);
        _game.WaitUntil(() => _game.Host.ExitCode != null || Reachable.Any(plate => plate.AcceptsKeyboardFocus), "the locks open", LongestLock);
    }

    private void Act()
    {
        switch (_dice.Between(0, 100))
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
                _game.Input.Turn(_dice.Between(-2, 4));
                break;
            case < 77:
                PressKeyWithinClick(_dice.Between(0, 2) == 0 ? ChooseControl() : ChooseMapPixel());
                break;
            default:
                _game.Press(Choose(Keys));
                break;
        }
    }

    /// <summary>Now and then a double click.</summary>
    private void Click(Vector2 pixel)
    {
        for (var clicks = _dice.Between(0, 6) == 0 ? 2 : 1; clicks > 0; clicks--)
        {
            ChangeButton(isDown: true, pixel);
            ChangeButton(isDown: false, pixel);
        }
    }

    /// <summary>After a long hold the troops follow the mouse, after a short one the map.</summary>
    private void Drag(Vector2 from, Vector2 to)
    {
        ChangeButton(isDown: true, from);
        _game.Pass(_dice.Between(0, 5) == 0 ? Frame : 0.5f);
        _game.Input.Move(to);
        _game.Pass(3 * Frame);
        ChangeButton(isDown: false, to);
    }

    private void PressKeyWithinClick(Vector2 pixel)
    {
        ChangeButton(isDown: true, pixel);
        _game.Press(Choose(Keys));
        _game.Pass(_dice.Between(0, 40) * Frame);
        ChangeButton(isDown: false, pixel);
    }

    private void ChangeButton(bool isDown, Vector2 pixel)
    {
        _game.Input.Change(MouseButton.Left, isDown, pixel);
        _game.Pass(Frame);
    }

    /// <summary>Prefers the buttons that lead on, or it would hardly ever get through the menus.</summary>
    private Vector2 ChooseControl()
    {
        if (Reachable.ToArray() is not [_, ..] plates)
            return ChoosePixel();
        if (_dice.Between(0, 3) == 0 && Array.FindAll(plates, plate => plate.StyleName == "primary") is [_, ..] leadingOn)
            plates = leadingOn;
        var centre = ControlPath.CentreOf(Choose(plates));
        return new Vector2(centre.X, centre.Y);
    }

    /// <summary>Mostly the user's troops and their neighbours, or it would hardly ever give an order.</summary>
    private Vector2 ChooseMapPixel()
    {
        if (_game.Get<LoadingController>().isLoading || _game.Get<IReadOnlyList<IBattle>>() is not [var battle] || _dice.Between(0, 5) == 0)
            return ChoosePixel();
        var selected = _game.Get<ISelectedProvince>().id;
        var provinces = selected < 0 ? battle.userPlayer.army.troopsProvinces : battle.GetProvinceNeighbours(selected).Select(link => link.provinceId);
        var pixels = provinces.Select(id => _game.Get<Camera>().ToScreen(battle.GetProvinceBy(id).center)).Where(IsOnScreen).ToArray();
        return pixels.Length > 0 ? Choose(pixels) : ChoosePixel();
    }

    private bool IsOnScreen(Vector2 pixel) => pixel is { X: >= 0, Y: >= 0 } && pixel.X < _game.Screen.Width && pixel.Y < _game.Screen.Height;

    private Vector2 ChoosePixel() => new(_dice.Between(0, _game.Screen.Width), _dice.Between(0, _game.Screen.Height));

    private T Choose<T>(T[] items) => items[_dice.Between(0, items.Length)];
}
