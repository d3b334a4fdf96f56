namespace MapRoom.Meta;

public interface IStartBonusesRepository
{
    /// <summary>The last page that the user's level opens, -1 when none.</summary>
    int GetMaxAvailableBonusesGroupIndex(string scenarioId, int userLevel);

    IReadOnlyList<IStartBonus> GetStartBonusesAt(string scenarioId, int page);
}
