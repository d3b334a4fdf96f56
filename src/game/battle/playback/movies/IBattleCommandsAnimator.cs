using MapRoom.Commands;

namespace MapRoom.Playback;

/// <summary>Shows pending commands on the map: arrows, and the poses of the troops that take part.</summary>
public interface IBattleCommandsAnimator
{
    void ShowWaitForRelocationAnimation(int sourceProvinceId, int destinationProvinceId, TroopsUnitType unitType, int unitLevel);

    void ShowAttackAnimation(IBattleCommand command, TroopsUnitType unitType, int unitLevel, bool showShoot);

    void CancelAnimation(int sourceProvinceId, int destinationProvinceId);
}
