/*
 * Saves the battle's setup and then loads the battle regime, in this order, so that the setup is
 * stored before the regime changes.
 */
namespace MapRoom.Meta;

public sealed class BattleStarter(IBattleProgressStorage progressStorage, IGame game) : BaseObject, IBattleStarter
{
    public void StartBattleFor(string mapName, string missionId, int countryId, int taskIndex, int startBonusIndex)
    {
        progressStorage.SaveBattleConfig(mapName, missionId, countryId, taskIndex, startBonusIndex);
        game.LoadRegime(RegimeIds.Battle);
    }
}
