using MapRoom.Economy;

namespace MapRoom.Saves;

/// <summary>A free purchase leaves the user's resources as they are. A battle without a HUD has no purchases.</summary>
public sealed class ReinforcementsPaidSaveEvent : BaseObject, IBattleProgressSaveEvent
{
    public ReinforcementsPaidSaveEvent(IReinforcementsSelector? reinforcementsSelector = null) =>
        reinforcementsSelector?.OnReinforcementsPaid += (_, _) => OnRaised?.Invoke();

    public event BattleProgressSaveEventRaisedDelegate? OnRaised;
}
