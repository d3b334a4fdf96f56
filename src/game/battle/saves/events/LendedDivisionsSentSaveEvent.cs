using MapRoom.Diplomacy;

namespace MapRoom.Saves;

public sealed class LendedDivisionsSentSaveEvent : BaseObject, IBattleProgressSaveEvent
{
    public LendedDivisionsSentSaveEvent(ILendedDivisionsController leases) => leases.OnLendedDivisionsSent += () => OnRaised?.Invoke();

    public event BattleProgressSaveEventRaisedDelegate? OnRaised;
}
