using MapRoom.Economy;

namespace MapRoom.Ai;

/// <summary>Chooses the arrival province for some kinds of reinforcements; finds none while all are full or useless.</summary>
public interface IAiReinforcementsLocator
{
    const int NoLocation = -1;

    bool CanFindLocationFor(IReinforcements reinforcements);

    int SelectLocationFor(IReinforcements reinforcements, IPlayer player);
}
