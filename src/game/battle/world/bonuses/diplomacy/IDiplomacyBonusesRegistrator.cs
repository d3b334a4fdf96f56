namespace MapRoom.World;

public interface IDiplomacyBonusesRegistrator : IBonusesRegistator<DiplomacyBonusType>
{
    float GetDiplomacyActionBonus(DiplomacyBonusType bonusType, string source, DiplomacyAction actionType);
}
