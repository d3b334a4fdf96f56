namespace MapRoom.Meta;

public sealed class StartBonusesSoundsPlayer : BaseObject
{
    public StartBonusesSoundsPlayer(ISoundsPlayer soundsPlayer, IStartBonusesChooser chooser)
    {
        chooser.OnBonusClick += () => soundsPlayer.PlaySound("start_bonus_click");
        chooser.OnChangePageButtonClick += () => soundsPlayer.PlaySound("start_bonus_page_click");
        chooser.OnStartButtonClick += () => soundsPlayer.PlaySound("start_game");
    }
}
