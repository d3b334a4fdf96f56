namespace MapRoom.Meta;

public interface IStartBonusesInfoProvider
{
    IStartBonus? selectedBonus { get; }

    /// <summary>Null when no bonus is selected.</summary>
    int? selectedPage { get; }

    int GetLastPageFor(int level);

    IReadOnlyList<IStartBonusInfo> GetBonusesInfo(int page);

    void SelectBonus(int page, int index);

    void DeselectBonus();

    void StartMission();
}
