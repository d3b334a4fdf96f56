namespace MapRoom.Meta;

public sealed class MainMenuSoundsPlayer : BaseObject
{
    public MainMenuSoundsPlayer(ISoundsPlayer soundsPlayer, IMainMenu mainMenu)
    {
        mainMenu.OnClickPlayButton += () => soundsPlayer.PlaySound("play_button_click");
        mainMenu.OnClickNotAvailableButton += () => soundsPlayer.PlaySound("meta_bottom_click");
    }
}
