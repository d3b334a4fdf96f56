/*
 * Turns requests about commands and patrols into calls on the arrows renderer and the world view,
 * and keeps no state of its own. Relocations and attacks first add an arrow and then pose the
 * troops, while defenders and patrols touch only the world view. PendingBattleCommandMovieClip and
 * CancelBattleCommandMovieClip call it when they are shown. An arrow is removed by its source and
 * destination alone, so a cancel must pass the pair in the order it was added with.
 */
using MapRoom.BattleView;
using MapRoom.Commands;

namespace MapRoom.Playback;

/// <summary>Draws arrows through the arrows renderer and poses through the troops view.</summary>
public sealed class BattleCommandsAnimator(
    IBattleWorldView worldView, IArrowsRenderer arrowsRenderer, IProvinceTroopsInfoProvider troopsInfoProvider)
    : BaseObject, IBattleCommandsAnimator
{
    public void ShowWaitForRelocationAnimation(int sourceProvinceId, int destinationProvinceId, TroopsUnitType unitType, int unitLevel)
    {
        arrowsRenderer.AddArrow(sourceProvinceId, destinationProvinceId, BattleCommandType.Relocate);
        worldView.ShowTroopsMoving(sourceProvinceId, destinationProvinceId, unitType, unitLevel);
    }

    public void ShowAttackAnimation(IBattleCommand command, TroopsUnitType unitType, int unitLevel, bool showShoot)
    {
        arrowsRenderer.AddArrow(command.sourceProvinceId, command.destinationProvinceId, command.type);
        // Without a shot the attackers are posed exactly like a relocation; only the arrow, which
        // carries the command's type, tells the two apart.
        if (showShoot)
            worldView.ShowAttack(command.sourceProvinceId, command.destinationProvinceId, unitType, unitLevel,
                [.. command.participants.Select(unit => (unit.type, unit.level))]);
        else
            worldView.ShowTroopsMoving(command.sourceProvinceId, command.destinationProvinceId, unitType, unitLevel);
    }

    /// <summary>
    /// Takes away only the arrow; the poses of the troops are left as they are.
    /// </summary>
    public void CancelAnimation(int sourceProvinceId, int destinationProvinceId) =>
        arrowsRenderer.RemoveArrow(sourceProvinceId, destinationProvinceId);

    public void ShowDefendersAnimations(int victimProvinceId, int aggressorProvinceId, TroopsUnitType unitType, int unitLevel) =>
        worldView.ShowDefense(victimProvinceId, aggressorProvinceId, unitType, unitLevel);

    public void CancelDefendersAnimation(int victimProvinceId)
    {
        // The rotation is reset before the troops are refreshed from the provider, which is asked
        // at this moment; FinishPatrolAnimation instead shows the troops its caller hands over.
        worldView.ResetProvinceTroopsRotation(victimProvinceId);
        worldView.UpdateTroopsInfoAt(victimProvinceId, troopsInfoProvider.GetTroopsInfoAt(victimProvinceId), updateTroopsDataOnly: false);
    }

    public void ShowPatrolAnimations(int sourceProvinceId, int victimProvinceId, int unitsTotal, int unitsLevel) =>
        worldView.ShowPatrolAnimation(sourceProvinceId, victimProvinceId, unitsTotal, unitsLevel);

    public void ShowChangePatrolTargetAnimation(int sourceProvinceId, int victimProvinceId) =>
        worldView.UpdatePatrolTarget(sourceProvinceId, victimProvinceId);

    public void FinishPatrolAnimation(int sourceProvinceId, int patrolUnitsTotal, int killedPatrolUnitsTotal, IProvinceTroopsInfo airfield)
    {
        worldView.FinishPatrolAnimation(sourceProvinceId, patrolUnitsTotal, killedPatrolUnitsTotal);
        worldView.UpdateTroopsInfoAt(sourceProvinceId, airfield, updateTroopsDataOnly: false);
    }
}
