namespace MapRoom.Meta;

public interface IScenarioInfo
{
    /// <summary>The place among the visible scenarios, -1 for a hidden one.</summary>
    int scenarioIndex { get; }
    string scenarioId { get; }
    string mapName { get; }
    string scenarioNameLoc { get; }
    string descLoc { get; }
    int price { get; }
    Sprite? icon { get; }
    DateTime date { get; }
    bool isAvailable { get; }
    bool isDiplomacyActive { get; }
    IReadOnlyCollection<ICountryMissionsInfo> countries { get; }

    ICountryMissionsInfo GetCountryById(int countryId);

    int maxUserResources { get; }
    int maxUserTurnIncome { get; }
}
