using MapRoom.Diplomacy;

namespace MapRoom.Events;

/// <summary>Only the user has diplomacy points.</summary>
public sealed class AddDiplomacyPointsEffect(
    IEventEffectInfo effectInfo, AddDiplomacyPointsParameters parameters, IPlayer user,
    IUserDiplomacyPointsProvider diplomacyPointsProvider, IInterpreter interpreter)
    : AmountEventEffect(effectInfo, user, interpreter, "events/ID_PRICE_POINTS")
{
    protected override float amount => parameters.amount;

    public override void Apply()
    {
        if (concernsUser)
            diplomacyPointsProvider.currentDiplomacyPoints += parameters.amount;
    }
}
