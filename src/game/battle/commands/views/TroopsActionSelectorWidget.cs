using System.Drawing;
using System.Numerics;
using Myra.Graphics2D.UI;

namespace MapRoom.Commands;

/// <summary>A small choice beside the troops that it is about. It keeps its place when the window or the camera changes.</summary>
public sealed class TroopsActionSelectorWidget : GuiWidget, ITroopsActionSelectorView, ILateUpdatable
{
    private const int BelowHud = 72, AboveTroopsPanel = 128;

    /// <summary>How far the troops and their marker reach from the centre of the province, at the nearest zoom.</summary>
    private const int TroopsAside = 60, TroopsAbove = 104, TroopsBelow = 72;

    private static readonly BattleCommandType[] Alternatives =
        [BattleCommandType.Attack, BattleCommandType.Support, BattleCommandType.Blow];

    private Plate attackAction = null!, supportAction = null!, blowAction = null!;
    private Widget actionsSeparator = null!;
    private Camera _gameCamera = null!;
    private Vector3 _troopsPosition, _targetPosition;

    public event TroopsActionSelectedDelegate? OnActionSelected;

    /// <summary>The player may rather give other troops an order than choose.</summary>
    public override bool leavesDragsToMap => true;

    [Inject]
    public void Construct(Camera gameCamera) => _gameCamera = gameCamera;

    public void Show() => Open();

    public void FillWith(BattleCommandType[] types, Vector3 troopsPosition, Vector3 targetPosition)
    {
        attackAction.Visible = types.Contains(BattleCommandType.Attack);
        supportAction.Visible = types.Contains(BattleCommandType.Support);
        blowAction.Visible = types.Contains(BattleCommandType.Blow);
        actionsSeparator.Visible = types.Length > 2;
        (_troopsPosition, _targetPosition) = (troopsPosition, targetPosition);
        PlaceBesideTroopsAndTarget();
    }

    public void LateUpdate(float seconds)
    {
        if (isOpen)
            PlaceBesideTroopsAndTarget();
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

    private void PlaceBesideTroopsAndTarget()
    {
        var screen = _gameCamera.Screen;
        var lengths = Skin.Current.Lengths;
        var size = Root.Measure(new(screen.Width, screen.Height));
        var place = PlaceBesideTroops.Find(
            new Size(size.X, size.Y), FindTroops(_troopsPosition), FindTroops(_targetPosition),
            Rectangle.FromLTRB(0, lengths.Of(BelowHud), screen.Width, screen.Height - lengths.Of(AboveTroopsPanel)));
        (Root.Left, Root.Top) = (place.X, place.Y);
    }

    private Rectangle FindTroops(Vector3 position)
    {
        var middle = _gameCamera.ToScreen(position);
        var lengths = Skin.Current.Lengths;
        return Rectangle.FromLTRB(
            (int)middle.X - lengths.Of(TroopsAside), (int)middle.Y - lengths.Of(TroopsAbove),
            (int)middle.X + lengths.Of(TroopsAside), (int)middle.Y + lengths.Of(TroopsBelow));
    }
}
