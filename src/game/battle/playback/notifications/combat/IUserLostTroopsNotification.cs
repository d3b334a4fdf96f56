/*
 * Reports the user's own losses in a combat at a province.
 */
using MapRoom.Commands;

namespace MapRoom.Playback;

public interface IUserLostTroopsNotification
{
    void CreateNotificationFor(IBetweenTroopsCombatResult combatResult, int provinceId);
}
