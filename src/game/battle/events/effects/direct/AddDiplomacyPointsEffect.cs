using MapRoom.Diplomacy;

namespace MapRoom.Events;

/// <summary>Only the user has diplomacy points.</summary>
public sealed class AddDiplomacyPointsEffect(
    IEventEffectInfo effectInfo, AddDiplomacyPointsParameters parameters, IPlayer player,
    IUserDiplomacyPointsProvider diplomacyPointsProvider)
    : DisposableEventEffect(effectInfo)
{
    public override void Apply()
    {
        if (effectInfo.subject1.Contains(player))
            diplomacyPointsProvider.currentDiplomacyPoints += parameters.amount;
    }

    public override string GetEffectString() => base.GetEffectString().Fill("[amount]", Math.Abs(parameters.amount));
}
