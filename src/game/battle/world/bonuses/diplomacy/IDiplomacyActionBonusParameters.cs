namespace MapRoom.World;

public interface IDiplomacyActionBonusParameters
{
    DiplomacyAction actionType { get; }
}
