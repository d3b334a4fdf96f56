namespace MapRoom.Meta;

public sealed class UserLevelSoundsPlayer : BaseObject
{
    public UserLevelSoundsPlayer(ISoundsPlayer soundsPlayer, IUserLevelView userLevelView) =>
        userLevelView.OnClickUserLevelButton += () => soundsPlayer.PlaySound("user_level_click");
}
