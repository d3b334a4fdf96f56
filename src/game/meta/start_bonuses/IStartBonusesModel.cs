namespace MapRoom.Meta;

public interface IStartBonusesModel
{
    int userLevel { get; }
    int lastAvailablePage { get; }

    /// <summary>The page of the bonus that was chosen before and will be paid for, or the newest one.</summary>
    int firstShownPage { get; }

    IReadOnlyList<IStartBonusInfo> GetBonusesInfo(int page);

    void SelectBonus(int page, int index);

    void DeselectBonus();

    /// <summary>Pays the chosen bonus, if any, and starts the battle; does neither when the points are short.</summary>
    void TryApplySelectedBonus();
}
