using MapRoom.Diplomacy;

namespace MapRoom.Saves;

/// <summary>A refused request changes nothing but the points; without a save a restart would give them back.</summary>
public sealed class DiplomacyPointsChangedSaveEvent : BaseObject, IBattleProgressSaveEvent
{
    public DiplomacyPointsChangedSaveEvent(IUserDiplomacyPointsProvider points) =>
        points.OnDiplomacyPointsAmountChanged += (_, _) => OnRaised?.Invoke();

    public event BattleProgressSaveEventRaisedDelegate? OnRaised;
}
