/*
 * Describes a window that shows a list of start bonuses with previous and next buttons. Clicks are
 * reported as events, a bonus by its index and selected state, and the caller decides which arrows
 * are visible.
 */
namespace MapRoom.Meta;

public delegate void StartMissionWithBonusesDelegate();
public delegate void SwitchStartBonusesDelegate();
public delegate void StartBonusClickDelegate(int index, bool isSelected);

public interface IStartBonusesView : IDisposable
{
    event StartMissionWithBonusesDelegate OnStartButtonClick;
    event SwitchStartBonusesDelegate OnPreviousButtonClick;
    event SwitchStartBonusesDelegate OnNextButtonClick;
    event StartBonusClickDelegate OnStartBonusClick;

    void Show(int userLevel);

    void FillWith(IReadOnlyList<IStartBonusInfo> bonuses);

    void ShowPreviousButton(bool show);

    void ShowNextButton(bool show);
}
