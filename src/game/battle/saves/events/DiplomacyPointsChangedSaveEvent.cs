using MapRoom.Diplomacy;

namespace MapRoom.Saves;

/// <summary>A refused request changes nothing but the points; without a save a restart would give them back.</summary>
public sealed class DiplomacyPointsChangedSaveEvent : BaseObject, IBattleProgressSaveEvent
{
    public DiplomacyPointsChangedSaveEvent(IUserDiplomacyPointsProvider points, IBattle battle) =>
        points.OnDiplomacyPointsAmountChanged += (_, _) =>
        {
            if (OnRaised != null && battle.currentPlayer == battle.userPlayer)
                OnRaised();
        };

    public event BattleProgressSaveEventRaisedDelegate? OnRaised;
}
