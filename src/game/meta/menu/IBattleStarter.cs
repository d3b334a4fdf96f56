namespace MapRoom.Meta;

public interface IBattleStarter
{
    /// <summary>Stores the battle and leaves the menus for it. The mission id is the scenario's.</summary>
    void StartBattleFor(string mapName, string missionId, int countryId, int taskIndex, int startBonusIndex);
}
