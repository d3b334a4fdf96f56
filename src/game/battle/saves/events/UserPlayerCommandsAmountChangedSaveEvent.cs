using MapRoom.Hud;

namespace MapRoom.Saves;

public sealed class UserPlayerCommandsAmountChangedSaveEvent(IUserMovesEventsProvider moves)
    : BattleProgressSaveEvent(save => moves.OnPendingMovesAmountChanged += _ => save());
