using MapRoom.Diplomacy;

namespace MapRoom.Economy;

public sealed class UnlimitedDiplomacyPointsAbility : BaseObject
{
    public UnlimitedDiplomacyPointsAbility(IPassiveAbilityParameters ability, IPlayer userPlayer, IUserDiplomacyPointsProvider points)
    {
        if (ability.player == userPlayer)
            points.ChangeMaxDiplomacyPointsProvider(new UnlimitedDiplomacyPointsProvider());
    }

    private sealed class UnlimitedDiplomacyPointsProvider : IMaxDiplomacyPointsProvider
    {
        public int maxDiplomacyPoints => int.MaxValue;
    }
}
