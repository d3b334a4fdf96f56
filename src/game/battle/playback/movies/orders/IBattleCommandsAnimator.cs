using MapRoom.Commands;

namespace MapRoom.Playback;

/// <summary>Shows pending commands on the map: arrows, and the poses of the troops that take part.</summary>
public interface IBattleCommandsAnimator
{
    void ShowWaitForRelocationAnimation(int sourceProvinceId, int destinationProvinceId, TroopsUnitType unitType, int unitLevel);

    void ShowAttackAnimation(IBattleCommand command, TroopsUnitType unitType, int unitLevel, bool showShoot);

    void CancelAnimation(int sourceProvinceId, int destinationProvinceId);

    void ShowDefendersAnimations(int victimProvinceId, int aggressorProvinceId, TroopsUnitType unitType, int unitLevel);

    void CancelDefendersAnimation(int victimProvinceId);

    void ShowPatrolAnimations(int sourceProvinceId, int victimProvinceId, int unitsTotal, int unitsLevel);

    void ShowChangePatrolTargetAnimation(int sourceProvinceId, int victimProvinceId);

    /// <summary>The caller says what the airfield holds: by the time of a replay the battle may have emptied or lost it.</summary>
    void FinishPatrolAnimation(int sourceProvinceId, int patrolUnitsTotal, int killedPatrolUnitsTotal, IProvinceTroopsInfo airfield);
}
