namespace MapRoom.Meta;

public interface IStartBonusesChooser
{
    event PlaySoundsDelegate OnStartButtonClick;
    event PlaySoundsDelegate OnChangePageButtonClick;
    event PlaySoundsDelegate OnBonusClick;

    void Show();
}
