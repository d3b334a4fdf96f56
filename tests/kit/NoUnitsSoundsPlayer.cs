using System.Numerics;

namespace MapRoom.Tests.Kit;

/// <summary>Silent units; their sounds end at once.</summary>
public sealed class NoUnitsSoundsPlayer : BaseObject, IUnitsSoundsPlayer
{
    public void PlayStepSound(TroopsUnitType unitType, Node model)
    {
    }

    public void StartMovingSound(TroopsUnitType unitType, Node model)
    {
    }

    public void StopMovingSound(TroopsUnitType unitType, Node model)
    {
    }

    public void PlayAttackSound(TroopsUnitType unitType, int unitLevel, TroopsSetType setType, Node model)
    {
    }

    public void PlayAirAttackSound(Vector3 worldPosition, SoundFinishedDelegate? finishedCallback) => finishedCallback?.Invoke();

    public void PlayAirExplosionSound(Vector3 worldPosition)
    {
    }
}
