using MapRoom.Economy;

namespace MapRoom.Ai;

public interface IAiReinforcementsProvinceSelector
{
    /// <summary>Where the units shall appear; -1 for nowhere.</summary>
    int SelectProvinceFor(IReinforcements reinforcements, IPlayer player);
}
