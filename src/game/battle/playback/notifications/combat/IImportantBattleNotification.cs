using MapRoom.Commands;

namespace MapRoom.Playback;

public interface IImportantBattleNotification
{
    /// <summary>False when the combat was too small to be told.</summary>
    bool TryCreateNotification(IBetweenTroopsCombatResult combatResult);
}
