using MapRoom.Diplomacy;

namespace MapRoom.Economy;

public sealed class AdditionalDiplomacyPointsStartBonus(IUserDiplomacyPointsProvider diplomacyPoints) : BaseObject, IBattleStartBonus
{
    public IEnumerator Apply(string parameters)
    {
        diplomacyPoints.currentDiplomacyPoints += Json.Parse<AdditionalDiplomacyPointsParameters>(parameters, "a start bonus").amount;
        yield break;
    }
}
