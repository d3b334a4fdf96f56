namespace MapRoom.Meta;

public interface IStartBonusesModel
{
    int userLevel { get; }
    int lastAvailablePage { get; }

    IReadOnlyList<IStartBonusInfo> GetBonusesInfo(int page);

    void SelectBonus(int page, int index);

    void DeselectBonus();

    /// <summary>Pays the chosen bonus, if any, and starts the battle; does neither when the points are short.</summary>
    void TryApplySelectedBonus();
}
