using MapRoom.Diplomacy;

namespace MapRoom.Saves;

/// <summary>A refused request changes nothing but the points; without a save a restart would give them back.</summary>
public sealed class DiplomacyPointsChangedSaveEvent(IUserDiplomacyPointsProvider points)
    : BattleProgressSaveEvent(save => points.OnDiplomacyPointsAmountChanged += (_, _) => save());
