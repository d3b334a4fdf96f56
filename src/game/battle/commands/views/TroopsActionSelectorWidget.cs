using System.Numerics;
using Myra.Graphics2D.UI;

namespace MapRoom.Commands;

/// <summary>A small choice beside the troops that it is about.</summary>
public sealed class TroopsActionSelectorWidget : GuiWidget, ITroopsActionSelectorView
{
    private const int BelowHud = 72, AboveTroopsPanel = 128;

    /// <summary>How far the troops and their marker reach from the centre of the province, at the nearest zoom.</summary>
    private const int TroopsAbove = 104, TroopsBelow = 72;

    private static readonly BattleCommandType[] Alternatives =
        [BattleCommandType.Attack, BattleCommandType.Support, BattleCommandType.Blow];

    private Plate attackAction = null!, supportAction = null!, blowAction = null!;
    private Widget actionsSeparator = null!;
    private Camera _gameCamera = null!;

    public event TroopsActionSelectedDelegate? OnActionSelected;

    [Inject]
    public void Construct(Camera gameCamera) => _gameCamera = gameCamera;

    public void Show() => Open();

    public void FillWith(BattleCommandType[] types, Vector3 viewWorldPosition)
    {
        attackAction.Visible = types.Contains(BattleCommandType.Attack);
        supportAction.Visible = types.Contains(BattleCommandType.Support);
        blowAction.Visible = types.Contains(BattleCommandType.Blow);
        actionsSeparator.Visible = types.Length > 2;
        PlaceBeside(_gameCamera.ToScreen(viewWorldPosition));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        attackAction.Click += (_, _) => ActionButtonClicked(0);
        supportAction.Click += (_, _) => ActionButtonClicked(1);
        blowAction.Click += (_, _) => ActionButtonClicked(2);
    }

    private void ActionButtonClicked(int alternativeIndex)
    {
        Close();
        OnActionSelected?.Invoke(Alternatives[alternativeIndex]);
    }

    /// <summary>Below the troops, or above them where the panel of their units is in the way.</summary>
    private void PlaceBeside(Vector2 point)
    {
        var screen = _gameCamera.Screen;
        var size = Root.Measure(new(screen.Width, screen.Height));
        Root.Left = Math.Clamp((int)point.X - (size.X / 2), 0, Math.Max(0, screen.Width - size.X));
        var lengths = Skin.Current.Lengths;
        var below = (int)point.Y + lengths.Of(TroopsBelow);
        var top = below + size.Y <= screen.Height - lengths.Of(AboveTroopsPanel) ? below : (int)point.Y - lengths.Of(TroopsAbove) - size.Y;
        Root.Top = Math.Max(lengths.Of(BelowHud), Math.Min(top, screen.Height - size.Y));
    }
}
