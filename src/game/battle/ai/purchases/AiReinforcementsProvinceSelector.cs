using MapRoom.Economy;

namespace MapRoom.Ai;

public sealed class AiReinforcementsProvinceSelector(IReadOnlyList<IAiReinforcementsLocator> locators)
    : BaseObject, IAiReinforcementsProvinceSelector
{
    public int SelectProvinceFor(IReinforcements reinforcements, IPlayer player)
    {
        foreach (var locator in locators)
            if (locator.CanFindLocationFor(reinforcements))
                return locator.SelectLocationFor(reinforcements, player);
        return IAiReinforcementsLocator.NoLocation;
    }
}
