using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>The pointer that bounces over a possible destination of reinforcements, and the tick over the chosen one.</summary>
public sealed class ReinforcementsTargetIcon(Stage stage) : BaseObject, IDisposable
{
    private const float Top = 0.075f, Bottom = -0.1f;
    private const float SwingSeconds = 1, RestSeconds = 0.25f, MoveSeconds = 0.2f, ConfirmationSeconds = 1;

    private Tween? _animationSequence, _moveToTween;
    private Vector3 _provinceCenter;

    public bool isVisible { get; private set; }

    public bool isConfirmed { get; private set; }

    public Vector3 position { get; private set; }

    public ScreenPlace? screenPlace { get; set; }

    /// <summary>Above the position, in world units.</summary>
    public float pointerHeight { get; private set; }

    /// <summary>The middle of the province that it points at, if it is seen at this pixel.</summary>
    public Vector3? FindProvinceAt(Vector2 screenPosition) =>
        screenPlace?.Covers(screenPosition) == true ? _provinceCenter : null;

    /// <summary>One bounce.</summary>
    public void ShowAt(Vector3 place, Vector3 provinceCenter, Action completed)
    {
        _provinceCenter = provinceCenter;
        Show(place, new Sequence(Swing(Bottom), new Pause(RestSeconds), Swing(Top)).Then(completed));
        pointerHeight = Top;
    }

    public void MoveTo(Vector3 place)
    {
        _moveToTween?.Kill();
        _moveToTween = stage.Tweens.Start(ValueTween.Of(() => position, value => position = value, place, MoveSeconds));
    }

    public void ConfirmSelectionAt(Vector3 place, Action finished)
    {
        Show(place, new Pause(ConfirmationSeconds).Then(finished));
        isConfirmed = true;
    }

    public void EndConfirmation()
    {
        if (isConfirmed)
            _animationSequence?.Kill(complete: true);
    }

    public void Hide()
    {
        _animationSequence?.Kill();
        _moveToTween?.Kill();
        pointerHeight = 0;
        screenPlace = null;
        isVisible = isConfirmed = false;
    }

    public void Dispose() => Hide();

    private void Show(Vector3 place, Tween animation)
    {
        Hide();
        position = place;
        isVisible = true;
        _animationSequence = stage.Tweens.Start(animation);
    }

    private Tween Swing(float height) => ValueTween.Of(() => pointerHeight, value => pointerHeight = value, height, SwingSeconds);
}
