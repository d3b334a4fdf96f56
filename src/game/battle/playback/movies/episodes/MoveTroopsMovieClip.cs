using MapRoom.BattleView;
using MapRoom.Commands;

namespace MapRoom.Playback;

/// <summary>Figures march side by side in the near levels; elsewhere the numbers just change.</summary>
internal sealed class MoveTroopsMovieClip(
    OrderedDictionary<int, IProvinceTroopsInfo> sourceProvincesInfo,
    OrderedDictionary<int, IProvinceTroopsInfo> destinationProvincesInfo,
    IReadOnlyList<RelocationAnimation> animations,
    BattleCommandType combatType,
    IBattleWorldView worldView,
    ITroopsUnits3DModelsBuffer unitsModelsBuffer,
    ISoundsPlayer soundsPlayer)
    : BaseMovieClip(delayBeforePlayInSeconds: 0, allowSkip: true, AsynchronousStatus.OnlyWithActiveAnimations,
        requireUserInput: false, lockUserInput: false, [.. destinationProvincesInfo.Keys])
{
    private readonly List<BufferedTroopsUnitModel> _movingUnits = [];
    private int _animationsTotal;
    private MovieClipFinishedDelegate? _finishedCallback;

    public override void Play(bool showAnimations, MapViewCameraZoomLevel cameraZoomLevel, MovieClipFinishedDelegate? finishedCallback)
    {
        _finishedCallback = finishedCallback;
        ShowTroops(sourceProvincesInfo);
        var isNear = cameraZoomLevel < MapViewCameraZoomLevel.X3View2DLandscape;
        if (showAnimations && !isNear && combatType == BattleCommandType.Relocate)
            soundsPlayer.PlaySound("2d_unit_move");
        StartMoves(showAnimations && isNear ? animations.Where(animation => !animation.instantRelocation).ToArray() : []);
    }

    public override void SkipAnimations()
    {
        foreach (var movingUnit in _movingUnits.ToArray())
            movingUnit.model.CancelRelocationAnimation();
    }

    private void StartMoves(RelocationAnimation[] moves)
    {
        _animationsTotal = moves.Length;
        foreach (var move in moves)
            StartMove(move);
        if (moves.Length == 0)
            FinishClip();
    }

    private void StartMove(RelocationAnimation move)
    {
        var unit = unitsModelsBuffer.GetModelFor(move.troopsSet, move.unitType, move.unitLevel);
        _movingUnits.Add(unit);
        var from = worldView.GetProvinceTroopsPosition(move.fromProvinceId);
        var to = worldView.GetProvinceTroopsPosition(move.toProvinceId);
        unit.model.ShowRelocateAnimation(from, to, () => FinishMove(unit));
    }

    private void FinishMove(BufferedTroopsUnitModel unit)
    {
        _movingUnits.Remove(unit);
        unitsModelsBuffer.ReleaseModel(unit);
        _animationsTotal--;
        if (_animationsTotal == 0)
            FinishClip();
    }

    private void FinishClip()
    {
        ShowTroops(destinationProvincesInfo);
        _finishedCallback?.Invoke();
    }

    private void ShowTroops(OrderedDictionary<int, IProvinceTroopsInfo> provinces)
    {
        foreach (var (provinceId, troopsInfo) in provinces)
        {
            worldView.UpdateTroopsInfoAt(provinceId, troopsInfo, updateTroopsDataOnly: false);
            worldView.ResetProvinceTroopsRotation(provinceId);
        }
    }
}
