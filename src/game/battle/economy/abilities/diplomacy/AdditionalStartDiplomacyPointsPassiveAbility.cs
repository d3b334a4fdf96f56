using MapRoom.Diplomacy;

namespace MapRoom.Economy;

/// <summary>A stored battle is restored afterwards, so the points are not given twice.</summary>
public sealed class AdditionalStartDiplomacyPointsPassiveAbility : BaseObject
{
    public AdditionalStartDiplomacyPointsPassiveAbility(
        IPassiveAbilityParameters ability, IPlayer userPlayer, IUserDiplomacyPointsProvider points)
    {
        if (ability.player == userPlayer)
            points.currentDiplomacyPoints += ability.parameters.Get<int>("amount");
    }
}
