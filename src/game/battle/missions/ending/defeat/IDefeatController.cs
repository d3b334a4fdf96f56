namespace MapRoom.Missions;

public delegate void DefeatWidgetShownDelegate();

public interface IDefeatController
{
    event DefeatWidgetShownDelegate OnShown;

    void Show();
}
