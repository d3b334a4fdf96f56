using System.Numerics;
using MapRoom.BattleView;
using Myra.Graphics2D.UI;

namespace MapRoom.Commands;

/// <summary>A small choice below the troops that it is about. It follows them and stays on the screen.</summary>
public sealed class TroopsActionSelectorWidget : GuiWidget, ITroopsActionSelectorView, ILateUpdatable
{
    /// <summary>How far the troops reach down from the centre of the province, at the nearest zoom.</summary>
    private const int TroopsBelow = 72;

    private static readonly BattleCommandType[] Alternatives =
        [BattleCommandType.Attack, BattleCommandType.Support, BattleCommandType.Blow];

    private Plate attackAction = null!, supportAction = null!, blowAction = null!;
    private Widget actionsSeparator = null!;
    private Camera _gameCamera = null!;
    private MapLookFade _fade = null!;
    private Vector3 _troopsPosition;

    public event TroopsActionSelectedDelegate? OnActionSelected;

    /// <summary>The player may rather give other troops an order than choose.</summary>
    public override bool leavesDragsToMap => true;

    [Inject]
    public void Construct(Camera gameCamera, MapLookFade fade) => (_gameCamera, _fade) = (gameCamera, fade);

    public void Show() => Open();

    public void FillWith(BattleCommandType[] types, Vector3 troopsPosition)
    {
        attackAction.Visible = types.Contains(BattleCommandType.Attack);
        supportAction.Visible = types.Contains(BattleCommandType.Support);
        blowAction.Visible = types.Contains(BattleCommandType.Blow);
        actionsSeparator.Visible = types.Length > 2;
        _troopsPosition = troopsPosition;
    }

    public void LateUpdate(float seconds)
    {
        if (!isOpen)
            return;
        var screen = _gameCamera.Screen;
        var size = Root.Measure(new(screen.Width, screen.Height));
        var middle = _gameCamera.ToScreen(_fade.look.Flatten(_troopsPosition));
        Root.Left = Math.Clamp((int)middle.X - size.X / 2, 0, screen.Width - size.X);
        Root.Top = Math.Clamp((int)middle.Y + Skin.Current.Lengths.Of(TroopsBelow), 0, screen.Height - size.Y);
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
}
