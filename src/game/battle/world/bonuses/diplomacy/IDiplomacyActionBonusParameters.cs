using MapRoom.Diplomacy;

namespace MapRoom.World;

public interface IDiplomacyActionBonusParameters
{
    DiplomacyAction actionType { get; }
}
