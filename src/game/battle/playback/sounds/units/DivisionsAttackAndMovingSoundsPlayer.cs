using System.Numerics;
using MapRoom.BattleView;

namespace MapRoom.Playback;

/// <summary>The sounds of the figures. The flat levels show none, so there they are muted.</summary>
public sealed class DivisionsAttackAndMovingSoundsPlayer(ISoundsPlayer soundsPlayer, ITroopsUnitsFactory troopsUnitsFactory)
    : BaseObject, IUnitsSoundsPlayer, IMapViewCameraModeChangedListener
{
    private const string AIR_ATTACK_SOUND_NAME = "aviation_attack";
    private const string AIR_EXPLOSION_SOUND_NAME = "aviation_explosion";

    private readonly HashSet<Node> _activeMovingSounds = [];

    public void PlayStepSound(TroopsUnitType unitType, Node model)
    {
        if (UnitSounds.Of(unitType).step is { } sound)
            soundsPlayer.PlaySoundAtNode(sound, model);
    }

    public void StartMovingSound(TroopsUnitType unitType, Node model)
    {
        if (UnitSounds.Of(unitType).moving is { } sound && _activeMovingSounds.Add(model))
            soundsPlayer.PlaySoundAtNode(sound, model);
    }

    public void StopMovingSound(TroopsUnitType unitType, Node model)
    {
        if (UnitSounds.Of(unitType).moving is { } sound && _activeMovingSounds.Remove(model))
            soundsPlayer.StopSoundAtNode(sound, model);
    }

    public void PlayAttackSound(TroopsUnitType unitType, int unitLevel, TroopsSetType setType, Node model)
    {
        if (UnitSounds.AttackOf(unitType, setType, unitLevel) is { } sound)
            soundsPlayer.PlaySoundAtNode(sound, model);
    }

    public void PlayAirAttackSound(Vector3 worldPosition, SoundFinishedDelegate? finishedCallback) =>
        soundsPlayer.PlaySoundAtPosition(AIR_ATTACK_SOUND_NAME, worldPosition, finishedCallback);

    public void PlayAirExplosionSound(Vector3 worldPosition) => soundsPlayer.PlaySoundAtPosition(AIR_EXPLOSION_SOUND_NAME, worldPosition);

    public void InitializeForMapZoomLevel(MapViewCameraZoomLevel level, float distanceFromMap, float rotationAngle) => FollowLevel(level);

    public void SyncWithMapCameraZoom(
        MapViewCameraZoomLevel currentLevel, MapViewCameraZoomLevel previousLevel, float distanceFromMap, float rotationAngle)
    {
        if (ShowsFigures(currentLevel) != ShowsFigures(previousLevel))
            FollowLevel(currentLevel);
    }

    private static bool ShowsFigures(MapViewCameraZoomLevel level) => level <= MapViewCameraZoomLevel.X2View3D;

    private void FollowLevel(MapViewCameraZoomLevel level)
    {
        foreach (var sound in ListPositionalSounds())
            if (ShowsFigures(level))
                soundsPlayer.UnmuteSound(sound);
            else
                soundsPlayer.MuteSound(sound);
    }

    private IEnumerable<string> ListPositionalSounds()
    {
        var types = Enum.GetValues<TroopsUnitType>();
        var attacks = from type in types
                      from set in Enum.GetValues<TroopsSetType>()
                      from level in Enumerable.Range(0, troopsUnitsFactory.maxUnitsLevel)
                      select UnitSounds.AttackOf(type, set, level);
        string?[] sounds =
            [.. types.Select(type => UnitSounds.Of(type).moving), .. attacks, AIR_ATTACK_SOUND_NAME, AIR_EXPLOSION_SOUND_NAME];
        return sounds.OfType<string>().Distinct();
    }
}
