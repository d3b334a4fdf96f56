using System.Numerics;

namespace MapRoom.Playback;

/// <summary>The sounds of the unit models on the map. A model's sounds follow its node.</summary>
public interface IUnitsSoundsPlayer
{
    void PlayStepSound(TroopsUnitType unitType, Node model);

    void StartMovingSound(TroopsUnitType unitType, Node model);

    void StopMovingSound(TroopsUnitType unitType, Node model);

    void PlayAttackSound(TroopsUnitType unitType, int unitLevel, TroopsSetType setType, Node model);

    void PlayAirAttackSound(Vector3 worldPosition, SoundFinishedDelegate? finishedCallback);

    void PlayAirExplosionSound(Vector3 worldPosition);
}
