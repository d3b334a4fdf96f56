using MapRoom.Economy;

namespace MapRoom.Ai;

/// <summary>Chooses the province for some kinds of reinforcements. Room is looked for only when they arrive.</summary>
public interface IAiReinforcementsLocator
{
    const int NoLocation = -1;

    bool CanFindLocationFor(IReinforcements reinforcements);

    int SelectLocationFor(IReinforcements reinforcements, IPlayer player);
}
