using MapRoom.Economy;

namespace MapRoom.Ai;

public interface IAiReinforcementsProvinceSelector
{
    /// <summary>The province where the units arrive, or -1.</summary>
    int SelectProvinceFor(IReinforcements reinforcements, IPlayer player);
}
