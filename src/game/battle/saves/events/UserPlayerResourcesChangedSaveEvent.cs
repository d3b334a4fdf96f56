namespace MapRoom.Saves;

public sealed class UserPlayerResourcesChangedSaveEvent(IPlayer userPlayer)
    : BattleProgressSaveEvent(save => userPlayer.OnResourcesAmountChanged += save.Invoke);
