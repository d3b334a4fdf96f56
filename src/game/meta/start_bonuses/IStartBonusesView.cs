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

    /// <summary>The player has turned back; a started battle does not close the window.</summary>
    event GuiWidgetClosedDelegate OnClosed;

    void Show(int userLevel);

    void FillWith(IReadOnlyList<IStartBonusInfo> bonuses);

    void ShowPreviousButton(bool show);

    void ShowNextButton(bool show);
}
