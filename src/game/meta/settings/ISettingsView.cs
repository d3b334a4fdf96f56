namespace MapRoom.Meta;

public delegate void SettingsButtonClickDelegate(SettingsActionType actionType);

public interface ISettingsView : IDisposable
{
    event SettingsButtonClickDelegate OnSettingsButtonClick;

    void Show();

    void FillWith(SettingsInfo info);
}
