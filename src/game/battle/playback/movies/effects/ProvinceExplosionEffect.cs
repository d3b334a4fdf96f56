using System.Numerics;
using MapRoom.BattleView;

namespace MapRoom.Playback;

/// <summary>A pool of explosions. When all are in use, a further one is not shown.</summary>
public sealed class ProvinceExplosionEffect(Stage stage)
    : AsyncDataInitializer<IBattleWorldCreator>, IProvinceExplosionEffect, IMapViewCameraModeChangedListener
{
    private const int EFFECTS_INITIAL_AMOUNT = 20;
    private const string Sheet = "explosion";

    private readonly ProvinceExplosion[] _effectsBuffer =
        [.. Enumerable.Range(0, EFFECTS_INITIAL_AMOUNT).Select(_ => new ProvinceExplosion())];
    private bool _effectEnabled = true;

    /// <summary>Null until the battle has loaded.</summary>
    public EffectSheet? sheet { get; private set; }

    /// <summary>The whole pool, for the renderer.</summary>
    public ReadOnlySpan<ProvinceExplosion> explosions => _effectsBuffer;

    public override IEnumerator LoadData(IBattleWorldCreator worldCreator)
    {
        worldCreator.GetBattleCommonAsset<Dictionary<string, EffectSheet>>("sprites/effects/effects", sheets => sheet = sheets?[Sheet]);
        yield return new Until(() => sheet != null);
    }

    public void ShowAt(Vector3 worldPosition)
    {
        if (!_effectEnabled || Array.Find(_effectsBuffer, explosion => !IsPlaying(explosion)) is not { } idle)
            return;
        idle.position = worldPosition;
        idle.startTime = stage.Time;
    }

    public bool IsPlaying(ProvinceExplosion explosion) => stage.Time - explosion.startTime < sheet?.seconds;

    public void InitializeForMapZoomLevel(MapViewCameraZoomLevel level, float distanceFromMap, float rotationAngle) =>
        _effectEnabled = level < MapViewCameraZoomLevel.X3View2DLandscape;
}
