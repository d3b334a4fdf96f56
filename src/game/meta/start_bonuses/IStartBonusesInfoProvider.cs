namespace MapRoom.Meta;

public interface IStartBonusesInfoProvider
{
    IStartBonus? selectedBonus { get; }

    int GetLastPageFor(int level);

    IReadOnlyList<IStartBonusInfo> GetBonusesInfo(int page);

    void SelectBonus(int page, int index);

    void DeselectBonus();

    void StartMission();
}
