namespace MapRoom.BattleView;

public sealed partial class MapViewCamera
{
    private sealed class MapViewCameraMoveController : BaseObject, IMapViewCameraMoveController
    {
        private MapCameraMoveToFinishedDelegate? _destinationAchievedCallback;

        public MapViewCameraMoveController(Tween tween) => moveTween = tween.Then(() => _destinationAchievedCallback?.Invoke());

        public Tween moveTween { get; }

        public void InvokeWhenDestinationPositionAchieved(MapCameraMoveToFinishedDelegate completedCallback) =>
            _destinationAchievedCallback += completedCallback;

        public void InterruptMove() => moveTween.Kill();
    }
}
