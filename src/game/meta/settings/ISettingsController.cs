namespace MapRoom.Meta;

public interface ISettingsController
{
    event PlaySoundsDelegate OnClickSettingsButton;
    event PlaySoundsDelegate OnClickButton;
    event PlaySoundsDelegate OnOpenSound;
}
