using MapRoom.Diplomacy;

namespace MapRoom.Saves;

public sealed class LendedDivisionsSentSaveEvent(ILendedDivisionsController leases)
    : BattleProgressSaveEvent(save => leases.OnLendedDivisionsSent += save.Invoke);
