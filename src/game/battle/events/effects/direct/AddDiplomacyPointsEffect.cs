using MapRoom.Diplomacy;

namespace MapRoom.Events;

/// <summary>Only the user has diplomacy points.</summary>
public sealed class AddDiplomacyPointsEffect(
    IEventEffectInfo effectInfo, AddDiplomacyPointsParameters parameters, IPlayer player,
    IUserDiplomacyPointsProvider diplomacyPointsProvider, IInterpreter interpreter)
    : DisposableEventEffect(effectInfo)
{
    public override void Apply()
    {
        if (effectInfo.subject1.Contains(player))
            diplomacyPointsProvider.currentDiplomacyPoints += parameters.amount;
    }

    public override string GetPriceString() => effectInfo.subject1.Contains(player)
        ? interpreter.Translate("events/ID_PRICE_POINTS").Fill("[amount]", parameters.amount.ToSignedText())
        : "";

    public override string GetEffectString() => base.GetEffectString().Fill("[amount]", Math.Abs(parameters.amount));
}
